/*
 * Names this machine in four ways, by loopback address and by name, and expects LocalNetwork for
 * each.
 */
namespace Tests.Web;

public class ReachabilityTests
{
    [GameTest]
    public void A_server_on_this_machine_needs_no_network()
    {
        foreach (var server in new[] { "localhost", "127.0.0.1", "::1", Environment.MachineName })
        {
            Reachability.Server = server;
            Assert.That(Reachability.Now, Is.EqualTo(Reach.LocalNetwork), server);
        }
    }
}
