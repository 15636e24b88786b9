using Game.Battle.Hud;
using Game.Battle.Lessons;
using Game.Combat;
using Range = Tests.Combat.Projectiles.Range;

namespace Tests.Battle;

public sealed class KeyHintsTests
{
    [GameTest]
    public void The_keys_are_shown_until_the_player_has_driven_and_fired()
    {
        using var battle = Range.Begin();
        var player = Range.Target(0);
        BaseCampObject.localCampObject = player;
        var keys = Put();
        for (var way = 0; way < 40; way++, battle.Frames())
            player.Object.Position = new(way, 0, 0);
        battle.Frames(60);
        Assert.That(keys.IsActive, "he has not fired yet");
        for (var shot = 0; shot < 4; shot++, battle.Frames(5))
            Range.Fire(player);
        battle.Frames(60);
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
