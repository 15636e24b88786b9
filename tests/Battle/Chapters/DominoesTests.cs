using Game.Ai;
using Game.Ai.Navigation;
using Game.Battle.Chapters.E8;
using Game.Battle.Levels;
using static Tests.Battle.LevelPlay;

namespace Tests.Battle.Chapters;

public sealed class DominoesTests
{
    static DominoRow Row => Scene.Find<DominoRow>()!;

    /// <summary>Each of them falls on whoever stands there, once; some time later all stand up, and can be pushed again.</summary>
    [GameTest]
    public void One_push_at_the_first_fells_the_whole_row()
    {
        Enter("Game_SA_E8_3", seconds: 0);
        foreach (var foe in Foes.Alive)
            foe.Object.Find<BTTankController>()?.Hold(); // most begin beside the row
        var player = Player;
        player.internalInvincible = true;
        var healthy = Foes.Alive.ToDictionary(static foe => foe, static foe => foe.hp);
        player.ChangePosition(Row.Object.Position + new Vector3(0, 0, -5));
        for (var i = 0; i < 10 && Row.IsReady; i++)
        {
            player.AIRequestFireAt(Row.Object.Position + new Vector3(0, 0.5f, 0));
            Frames(Second);
        }
        Assert.That(Row.IsReady, Is.False);
        Frames(11 * Second);
        var hurt = healthy.Where(static foe => foe.Key.hp < foe.Value).ToArray();
        Assert.That(hurt, Has.Length.GreaterThanOrEqualTo(3));
        Assert.That(hurt.Select(static foe => foe.Value - foe.Key.hp), Is.All.LessThan(2 * 1500), "nobody twice");
        for (var i = 0; i < 30 && !Row.IsReady; i++)
            Frames(Second);
        Assert.That(Row.IsReady);
    }

    [Explicit, GameTest]
    public void It_pays_to_push_the_first_domino() => Tricks.Pays("Game_SA_E8_3", static tank =>
    {
        var first = Row.Object.Position;
        if (!Row.IsReady || Row.Under < 2)
            return false;
        var stand = first + new Vector3(-2, 0, -6); // from the other side the bear is in the way
        if (Vector3.Distance(tank.Object.Position, stand) > 4)
            return Tricks.Drive(tank, stand);
        tank.turret!.SerAIRotateTowards(first - tank.Object.Position);
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(first + new Vector3(0, 0.5f, 0));
        return true;
    });

    /// <summary>He drives to and fro where nobody hears his gun, round the lion and the mouse, and lets his shells burst among them. The last ones he fights as others do.</summary>
    [Explicit, GameTest]
    public void It_pays_to_keep_away_from_who_cannot_see() => Tricks.Pays("Game_SA_E8_2", static tank =>
    {
        const float Heard = 13, Aside = 14, Pace = 0.15f, South = -16;
        var here = tank.Object.Position;
        var foes = Foes.Alive.OrderBy(foe => Vector3.Distance(foe.Object.Position, here)).ToArray();
        if (foes.Length < 4)
            return false;
        if (Vector3.Distance(foes[0].Object.Position, here) > Heard && foes.FirstOrDefault(tank.turret!.CanSee) is { } target)
        {
            tank.turret!.SerAIRotateTowards(target.Object.Position - here);
            if (tank.AIFinishCD())
                tank.AIRequestFireAt(target.Center);
        }
        var line = foes.Min(static foe => foe.Object.Position.Z) - Heard - 1;
        return Tricks.Drive(tank, NavGround.instance!.Nearest(new(Aside * MathF.Sin((float)Time.Now * Pace), here.Y, Math.Max(South, line))));
    });

    /// <summary>He goes to a king who eats, and from there he shoots at another one.</summary>
    [Explicit, GameTest]
    public void It_pays_to_let_kings_quarrel() => Tricks.Pays("Game_SA_E8_4", static tank =>
    {
        const int Guests = 1;
        var here = tank.Object.Position;
        var calm = Foes.Alive.Where(static king => king.teamID == Guests).OrderBy(king => Vector3.Distance(king.Object.Position, here)).ToArray();
        if (calm.Length < 2 || Foes.Alive.Any(static king => king.teamID != Guests))
            return false;
        var (neighbour, victim) = (calm[0], calm[1]);
        if (Vector3.Distance(neighbour.Object.Position, here) > 6)
            return Tricks.Drive(tank, neighbour.Object.Position + (here - neighbour.Object.Position).Normalised() * 4.5f);
        tank.turret!.SerAIRotateTowards(victim.Object.Position - here);
        if (tank.AIFinishCD())
            tank.AIRequestFireAt(victim.Center);
        return true;
    });
}
