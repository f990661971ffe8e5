package com.corvane.parallelrequests

import com.facebook.react.modules.network.NetworkingModule
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/**
 * Lets the app send more than five requests at once to the same server. Otherwise, an order waits for responses that it
 * doesn't need.
 */
class ParallelRequestsModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("ParallelRequests")

    OnCreate {
      // The built client is thrown away, but it shares its dispatcher with React Native's.
      NetworkingModule.setCustomClientBuilder { it.build().dispatcher.maxRequestsPerHost = 32 }
    }
  }
}
