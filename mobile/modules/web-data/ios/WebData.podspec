Pod::Spec.new do |s|
  s.name = 'WebData'
  s.version = '1.0.0'
  s.summary = 'Deletes the data of web views and the cached responses.'
  s.author = 'Corvane'
  s.homepage = 'https://corvane.example'
  s.license = 'UNLICENSED'
  s.platforms = { :ios => '16.4' }
  s.swift_version = '5.9'
  s.source = { :path => '.' }
  s.static_framework = true
  s.dependency 'ExpoModulesCore'
  s.source_files = '*.swift'
end
