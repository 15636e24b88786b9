/*
 * Checks level E2_4, where the king, of type E100, sits on a stack of five discs and can't be hurt
 * until he is down. Tests bring him down by shooting discs out from the south, or by JumpAtKing,
 * which sends the player over a spring. SendGuardsAway or a held guard keeps the others under
 * control. King finds him by type, whereas Enthroned finds an enemy whose InjuryFactor is 0 and is
 * null once there is none, which the tests use as the sign of his fall.
 */
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Battlefield.Stacks;
using Game.Combat;
using Game.Devices.Springs;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class StackTests
{
    const string Level = "Game_SA_E2_4";

    static BaseLifeObject King => GameOverDetector.Instance!.Enemies.First(static enemy => ((NetTankBody)enemy).tankType == TankType.E100);

    /// <summary>The king, as long as nothing hurts him.</summary>
    static BaseLifeObject? Enthroned => GameOverDetector.Instance!.Enemies.FirstOrDefault(static enemy => enemy.InjuryFactor == 0);

    /// <summary>Nobody disturbs the player.</summary>
    static void SendGuardsAway()
    {
        // Sinks the guards by 20 instead of destroying them, so they still count as enemies and
        // the level goes on.
        foreach (var guard in GameOverDetector.Instance!.Enemies.Where(static enemy => enemy != King).ToArray())
            guard.Object.Position += new Vector3(0, -20, 0);
    }

    static void Shoot(Vector3 place)
    {
        // Asking for a shot before the gun is ready would waste the hit, so this waits up to 5
        // seconds; the second after the shot is for the shell's flight.
        for (var i = 0; i < 5 * Second && !Player.AIFinishCD(); i++)
            Frames(1);
        Player.AIRequestFireAt(place);
        Frames(Second);
    }

    [GameTest]
    public void Ten_hits_from_the_south_lay_five_discs_in_the_north()
    {
        Enter(Level);
        SendGuardsAway();
        var (king, middle) = (King, Scene.FindNamed("DiscStack")!.Position);
        for (var hit = 0; hit < 10; hit++)
        {
            Assert.That(king.hp, Is.EqualTo(king.maxHp));
            // Two hits push out one disc, by integer division: hits 0 and 1 find him on 5 discs,
            // hit 2 on 4 and hit 9 on the last one. His hp is untouched all the while.
            Assert.That(king.Object.Position.Y, Is.EqualTo((5 - hit / 2) * DiscModel.Height).Within(0.15f));
            (Player.hp, Player.Object.Position) = (3000, middle + new Vector3(0, 0, -9));
            Shoot(middle with { Y = 0.4f });
        }
        Assert.That(king.InjuryFactor, Is.EqualTo(1), "down here he is a tank like others");
        var (landed, highest) = (king.Object.Position, 0f);
        // The highest point is updated after each frame, as his stamping may be over by the time
        // the two seconds have passed.
        for (var i = 0; i < 2 * Second; i++, highest = Math.Max(highest, king.Object.Position.Y))
            Frames(1);
        Assert.That(highest, Is.GreaterThan(0.5f), "he stamps with fury");
        // Compares X and Z alone, so that his leaps on the spot don't count as driving.
        Assert.That(Vector2.Distance(king.Object.Position.XZ_To_Vector2(), landed.XZ_To_Vector2()), Is.LessThan(0.5f), "and leaves the player a moment to get away");
        Frames(4 * Second);
        Assert.That(Vector2.Distance(king.Object.Position.XZ_To_Vector2(), landed.XZ_To_Vector2()), Is.GreaterThan(0.5f), "then he comes");
        // The shots come from -Z, so the discs must lie more than 3 beyond the middle on the +Z
        // side.
        Assert.That(Scene.Active.FindAllBelow<Disc>().Select(disc => disc.Object.Position.Z - middle.Z), Has.Exactly(5).GreaterThan(3));
    }

    [GameTest]
    public void Beams_and_missiles_from_above_knock_the_discs_out_too([Values(TankType.E3, TankType.E4, TankType.T2)] TankType tank)
    {
        // The tank has to be owned and selected before Enter, so that the level starts with it.
        PlayerData.Singleton.Add(new TankDataClass { tank_id = (int)tank, tank_level = 1 });
        LocalDBCtrl.SetSelectedTankType(tank);
        Enter(Level);
        SendGuardsAway();
        var middle = Scene.FindNamed("DiscStack")!.Position;
        for (var shot = 0; shot < 10; shot++)
        {
            (Player.hp, Player.Object.Position) = (Player.maxHp, middle + new Vector3(0, 0, -9));
            Shoot(middle with { Y = 0.4f });
            // Beams and missiles get three seconds more than shells do, for their way and for the
            // stack to settle.
            Frames(3 * Second);
        }
        Assert.That(Enthroned, Is.Null);
    }

    /// <summary>From the spring one lands beside him, and he falls five storeys at once.</summary>
    [GameTest]
    public void A_spring_brings_one_up_to_him_and_down_he_goes()
    {
        Enter(Level);
        SendGuardsAway();
        var king = King;
        JumpAtKing();
        Frames(2 * Second);
        Assert.That(king.Object.Position.Y, Is.LessThan(0.3f));
        Assert.That((float)king.hp / king.maxHp, Is.LessThan(0.75f));
        // No disc may have been laid out: the jump brings him down and leaves the stack as it was.
        Assert.That(Scene.Active.FindAllBelow<Disc>().Select(static disc => disc.IsLying), Is.All.False, "the cube is still below them");
    }

    /// <summary>Who is destroyed by him down there would look for discs.</summary>
    [GameTest]
    public void The_clue_speaks_of_the_discs_only_as_long_as_he_sits_on_them()
    {
        Enter(Level);
        SendGuardsAway();
        // The same lookup before and after the jump: the text about the discs must give way to the
        // general one once he has left them.
        Assert.That(Clue.Text, Is.EqualTo(Localization.Get("task_E2_4")));
        JumpAtKing();
        Frames(2 * Second);
        Assert.That(Clue.Text, Is.EqualTo(Localization.Get("GMIT_In_MissionMode")));
    }

    [GameTest]
    public void His_guards_gape_at_a_king_who_falls_from_high_up()
    {
        Enter(Level);
        JumpAtKing();
        // Goes on as soon as he can be hurt, because the guards are checked right after his fall,
        // while they still gape.
        for (var i = 0; i < 4 * Second && Enthroned != null; i++)
            Frames(1);
        Frames(5);
        var near = GameOverDetector.Instance!.Enemies.Where(static guard => guard != King && Vector3.Distance(guard.Object.Position, King.Object.Position) < 17).ToArray();
        // More than one guard must be near, or the check on the factor would say little; a gaping
        // guard takes four times the damage.
        Assert.That(near, Has.Length.GreaterThan(1).And.All.Property("InjuryFactor").EqualTo(4));
    }

    /// <summary>Guards who gape at him fall at the first good hit: those come first.</summary>
    [Explicit, GameTest]
    public void It_pays_to_push_the_king_from_his_stack() => Tricks.Pays(Level, static tank =>
    {
        var (middle, here) = (Scene.FindNamed("DiscStack")!.Position, tank.Object.Position);
        // Spares those who take normal damage or none as long as somebody takes more, so that the
        // shots go to gaping guards. With nobody gaping, nobody is spared.
        Scene.Find<TestPlayer>()!.Spares = static enemy => enemy.InjuryFactor <= 1 && GameOverDetector.Instance!.Enemies.Any(static other => other.InjuryFactor > 1);
        if (Enthroned is not { } king)
            return false;
        // Above 1 he has been thrown up by the spring, and steers towards the king instead of
        // seeking a spring again.
        if (here.Y > 1)
        {
            tank.ApplyMoveTowards((king.Object.Position - here).XZ_To_Vector2(), 1);
            return true;
        }
        var spring = Scene.Active.FindAllBelow<NetSpringBox>().Select(static box => box.Object.Position).MinBy(spring => Vector3.Distance(spring, here));
        // The leap goes from the nearest spring towards the stack's middle, with a run-up of 6 to
        // gain speed.
        return Tricks.Leap(tank, spring, (middle - spring).Normalised(), runUp: 6);
    }, runs: 10);

    /// <summary>Two hits with somebody behind the stack, and he is no more.</summary>
    [GameTest]
    public void A_disc_flattens_the_guard_at_whom_one_shoots_it()
    {
        Enter(Level);
        // The guard is chosen before all are sunk, and is put back behind the stack for the second
        // shot.
        var (guard, middle) = (GameOverDetector.Instance!.Enemies.First(static enemy => enemy != King), Scene.FindNamed("DiscStack")!.Position);
        SendGuardsAway();
        Player.Object.Position = middle + new Vector3(0, 0, -9);
        Shoot(middle with { Y = 0.4f });
        // The first hit merely loosens the disc and the second drives it out to +Z, so he has to
        // stand there, 7 behind the middle, before that shot.
        guard.Object.Position = middle + new Vector3(1, 0, 7);
        Shoot(middle with { Y = 0.4f });
        Assert.That(guard.hp, Is.Zero);
        Assert.That(King.hp, Is.EqualTo(King.maxHp));
    }

    /// <summary>He drives round the stack to a spring, and from there towards it.</summary>
    static void JumpAtKing()
    {
        var (middle, spring) = (Scene.FindNamed("DiscStack")!.Position, Scene.Active.FindAllBelow<NetSpringBox>()[0].Object.Position);
        // The second place lies on the line from the middle through the spring, at 1.75 times its
        // distance: for a spring 8 away, 14. From there the way to the middle leads over the
        // spring. The first place is 5 to the side, so that he comes round the stack and not
        // through it.
        foreach (var place in new[] { middle + (spring - middle) * 1.75f + new Vector3(-5, 0, 0), middle + (spring - middle) * 1.75f, middle })
            for (var i = 0; i < 8 * Second && Vector3.Distance(Player.Object.Position, place) > 1 && Player.Object.Position.Y < 1; i++)
            {
                // Steering ends once he is above 1. The loop condition then fails for the places
                // left as well, so he flies on without keys.
                Player.ApplyMoveTowards((place - Player.Object.Position).XZ_To_Vector2(), 1);
                Frames(1);
            }
        Frames(Second);
    }
}
