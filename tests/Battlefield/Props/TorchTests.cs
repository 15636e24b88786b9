using Game.Battlefield.Props;
using Game.Combat.Frames;
using Tests.Net;
using static Tests.Combat.Missiles.MissileTests;

namespace Tests.Battlefield.Props;

public sealed class TorchTests
{
    /// <summary>The victim stands where the beam only gets by way of a mirror.</summary>
    [GameTest]
    public void A_torch_burns_round_a_corner_for_three_of_five_seconds_as_all_see()
    {
        using var battle = new TestBattle("Tests/Range");
        var early = battle.Join();
        Stand();
        early.Do(Stand);
        var victim = Tank(new(0, 0, 8), team: 1);
        victim.armor = 0;
        battle.Until(static () => NetFrame.CurrentFrame >= 2 * 50 - 1);
        Assert.That((victim.hp, IsOpen()), Is.EqualTo((victim.maxHp, false)));
        Assert.That((LossAfter(0.3f), IsOpen(), early.Do(IsOpen)), Is.EqualTo((150, true, true)));
        var late = battle.Join();
        late.Do(Stand);
        Assert.That((LossAfter(2), late.Do(IsOpen)), Is.EqualTo((4 * 150, true)));
        Assert.That((LossAfter(1.5f), IsOpen(), early.Do(IsOpen), late.Do(IsOpen)), Is.EqualTo((150, false, false, false)));
        Assert.That(LossAfter(2), Is.EqualTo(2 * 150));

        int LossAfter(float seconds)
        {
            var before = victim.hp;
            battle.Frames((int)(seconds * 50));
            return before - victim.hp;
        }
    }

    static bool IsOpen() => Scene.Find<BunkerTurret>()!.turret!.laser!.IsOpen;

    static void Stand()
    {
        Template.Make("Props/Torch", at: new(-8, 0, 0)).Rotation = Space.Turn(0, 90);
        Template.Make("Props/Mirror/Slash", at: default);
    }
}
