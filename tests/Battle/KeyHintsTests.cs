/*
 * Checks when the key hints show, when they give way and what letters they bear, and that hints
 * and task sign grow faint over a tank. Put builds a new panel each time, which the tests also use
 * as the start of the next battle, since what the player has learnt outlives the panel. The tests
 * of fading place a tank behind a panel through the main camera, so the camera rig must be made
 * first.
 */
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
        // One unit a frame, 39 in all. Driving so far is still not enough by itself, because the
        // hints also wait for a shot.
        for (var way = 0; way < 40; way++, battle.Frames())
            player.ChangePosition(new(way, 0, 0));
        battle.Frames(60);
        Assert.That(keys.IsActive, "he has not fired yet");
        // The trigger is asked about each frame, as a weapon may not be ready yet. The loop ends
        // as soon as the keys are gone, and the limit of 25 seconds turns a hint that never goes
        // into a failed test instead of an endless one.
        for (var step = 0; step < 25 * Second && keys.IsActive; step++, battle.Frames())
            if (player.turret!.CanPullTrigger)
                player.turret.PullTrigger(new(0, 0.5f, 20));
        Assert.That((keys.IsActive, Put().IsActive), Is.EqualTo((false, false)), "nor does he see them in the next battle");
    }

    [GameTest]
    public void Who_has_driven_a_little_and_fired_once_begins_the_next_battle_without_them()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        var player = TankField.Put("E1");
        BaseCampObject.localCampObject = player;
        var keys = Put();
        // Only 9 units of way, against 39 in the test above. With one shot this leaves the present
        // hints up, but is enough for a panel built afterwards to start hidden.
        for (var way = 0; way < 10; way++, battle.Frames())
            player.ChangePosition(new(way, 0, 0));
        Assert.That(Put().IsActive, "he has not fired yet");
        player.turret!.PullTrigger(new(0, 0.5f, 20));
        battle.Frames(5);
        Assert.That((keys.IsActive, Put().IsActive), Is.EqualTo((true, false)));
    }

    [GameTest]
    public void Whoever_uses_a_finger_sees_no_keys()
    {
        InputDevices.TouchDown(1, new(500, 300));
        Frames();
        Assert.That(Put().IsActive, Is.False);
    }

    /// <summary>Or only the strip above it, or the rear of a long one.</summary>
    /// <param name="height">Of the tank over their lower edge, in pixels.</param>
    [GameTest, TestCase("E1", 40, true), TestCase("E1", -60, true), TestCase("E1", 175, false), TestCase("T101", 175, true), TestCase("T101", 250, false)]
    public void They_grow_faint_where_a_tank_is_behind_them(string type, float height, bool isBehind)
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Template.Make("System/CameraRig");
        var (player, keys) = (PutDrawn(type), Put());
        PutBehind(keys, keys.Area.Min.Y + height, player);
        battle.Frames(Second);
        Assert.That(keys.Get<UiGroup>().Alpha, isBehind ? Is.LessThan(0.5f) : Is.EqualTo(1));
    }

    /// <summary>Its words stay white, so that one can read on. It comes and goes all the same, and is clear again when the tank has left.</summary>
    [GameTest]
    public void The_sign_behind_the_task_of_a_battle_grows_faint_there_too()
    {
        using var battle = new TestBattle("Tests/Game_SA_Field");
        Template.Make("System/CameraRig");
        var player = PutDrawn("E1");
        Place(new UiObject("canvas") { new Canvas(), InfoBar.Build() });
        GameInfoText.Instance!.SetInfoText("Hold the hill");
        battle.Frames(2);
        var task = (UiObject)GameInfoText.Instance.infoTextRoot;
        PutBehind(task, task.Area.Centre.Y, player);
        battle.Frames(Second);
        Assert.That((task.IsActive, task.FindBelow<UiGroup>()!.Alpha < 0.5f), Is.EqualTo((true, true)));
        // Far from the panel the alpha must be exactly 1 again while the task is still up, which
        // shows that the fading for the tank is apart from the sign's own coming and going.
        player.ChangePosition(new(0, 0, 60));
        battle.Frames(Second);
        Assert.That((task.IsActive, task.FindBelow<UiGroup>()!.Alpha), Is.EqualTo((true, 1f)));
        battle.Frames((int)(GameInfoText.TaskTime * Second));
        Assert.That(task.IsActive, Is.False);
    }

    [GameTest]
    public void They_bear_what_is_printed_on_the_players_own()
    {
        Keyboard.Print = static key => key switch { Key.W => 'Z', Key.A => 'Q', _ => null };
        // W and A print Z and Q, while S and D have no print and keep their letters. Texts longer
        // than one letter are left out, and hidden labels are read too, so it does not matter
        // whether the panel is showing.
        foreach (var keys in new[] { Put(), SteeringHint.Build() })
            Assert.That(string.Concat(keys.FindAllBelow<Label>(inactive: true).Select(label => label.Text).Where(text => text.Length == 1)), Is.EqualTo("ZQSD"));
    }

    /// <summary>Its models are there: what is not drawn yet covers nothing.</summary>
    static NetTankBody PutDrawn(string type)
    {
        var tank = TankField.Put(type);
        _ = ModelView.RoomOf(tank.Object); // asks for them
        // Asking comes first: before that the Bakery could be idle with nothing to do, and the
        // loop would end with no models made.
        while (!Bakery.IsIdle)
            Frames();
        return tank;
    }

    static void PutBehind(UiObject panel, float height, NetTankBody tank)
    {
        // Takes a point on the panel, follows the camera's ray through it down to 0.6 above the
        // ground, and puts the tank below that spot. So the tank's body, not its foot, lies behind
        // the point. The ray has to meet that height, or there is no value to take.
        var place = panel.PointToWorld(new(panel.Area.Centre.X, height, 0));
        tank.ChangePosition(Camera.Main!.RayThrough(new(place.X, place.Y)).AtHeight(0.6f)!.Value with { Y = 0 });
    }

    static UiObject Put()
    {
        var keys = KeyHints.Build();
        Place(new UiObject("canvas") { new Canvas(), keys });
        Frames();
        return keys;
    }
}
