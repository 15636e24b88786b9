/*
 * Checks that NewcomerLimit counts per address: after MostInAnHour permits one is refused while
 * another still gets in, and 3600 seconds later it is allowed again.
 */
using GameServer;

namespace Tests.GameServer;

public class LimitTests
{
    [GameTest]
    public void A_place_that_begins_account_after_account_has_to_wait_and_no_other()
    {
        var limit = new NewcomerLimit();
        Assert.That(Enumerable.Range(0, NewcomerLimit.MostInAnHour).Select(_ => limit.Allows("192.0.2.1")), Is.All.True);
        Assert.That((limit.Allows("192.0.2.1"), limit.Allows("192.0.2.2")), Is.EqualTo((false, true)));
        Application.Current.Frame(3600);
        Assert.That(limit.Allows("192.0.2.1"));
    }
}
