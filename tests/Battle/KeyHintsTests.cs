using Game.Battle.Hud;
using Game.Battle.Lessons;
using Game.Combat;
using Tests.Net;
using Tests.Tanks;

namespace Tests.Battle;

public sealed class KeyHintsTests
{
    /// <summary>With shells, a beam, or the sides of his tank.</summary>
    [GameTest]
    public void The_keys_are_shown_until_the_player_has_driven_and_fired([Values("E1", "T4", "T50")] string tank)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var player = TankField.Put(tank);
        BaseCampObject.localCampObject = player;
        var keys = Put();
        for (var way = 0; way < 40; way++, battle.Frames())
            player.ChangePosition(new(way, 0, 0));
        battle.Frames(60);
        Assert.That(keys.IsActive, "he has not fired yet");
        for (var step = 0; step < 25 * Second && keys.IsActive; step++, battle.Frames())
            if (player.turret!.CanPullTrigger)
                player.turret.PullTrigger(new(0, 0.5f, 20));
        Assert.That((keys.IsActive, Put().IsActive), Is.EqualTo((false, false)), "nor does he see them in the next battle");
    }

    [GameTest]
    public void Whoever_uses_a_finger_sees_no_keys()
    {
        InputDevices.TouchDown(1, new(500, 300));
        Frames();
        Assert.That(Put().IsActive, Is.False);
    }

    [GameTest]
    public void They_bear_what_is_printed_on_the_players_own()
    {
        Keyboard.Print = static key => key switch { Key.W => 'Z', Key.A => 'Q', _ => null };
        foreach (var keys in new[] { Put(), SteeringHint.Build() })
            Assert.That(string.Concat(keys.FindAllBelow<Label>(inactive: true).Select(label => label.Text).Where(text => text.Length == 1)), Is.EqualTo("ZQSD"));
    }

    static UiObject Put()
    {
        var keys = KeyHints.Build();
        Place(new UiObject("canvas") { new Canvas(), keys });
        Frames();
        return keys;
    }
}
