using Game.Ai;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Paints;
using Game.Combat.RunningGear;
using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E5;

/// <summary>One of the computer's tanks is blue all over, and fights on the player's side until the paint has run off. His friends do not believe their eyes.</summary>
sealed class Turncoat : VComponent
{
    const int Red = 1;

    /// <summary>Seconds for which he is blue, and in which that runs down him, and off again.</summary>
    const float Wet = 12, Running = 1;

    /// <summary>From how far one sees it, in metres.</summary>
    const float Sight = 18;

    static readonly ParticleRecipe Dripping = new()
    {
        Rate = 16, Life = new(0.4f, 0.7f), Room = new(1, 0.3f, 1.3f), Fall = 10, Colors = [TeamColors.Own], Size = new(0.08f, 0.18f), FadeOut = 0.2f,
    };

    NetTankBody tank = null!;
    SceneObject drips = null!;
    double driesAt;
    IDisposable? alarm;

    /// <summary>Whether somebody is left of his own side.</summary>
    public static bool HasFriends(NetTankBody tank)
    {
        foreach (var foe in GameOverDetector.Instance!.Enemies)
            if (foe != tank && foe is { hp: > 0, teamID: Red })
                return true;
        return false;
    }

    protected override void OnStart()
    {
        tank = Object.Get<NetTankBody>();
        driesAt = Time.Now + Wet;
        if (Object.Find<Disbelief>() is { } doubt)
            Object.Remove(doubt);
        Object.Get<TeamColors>().Running = Running;
        var friends = Foes.Alive.Where(friend => friend != tank && friend.teamID == Red && Vector3.Distance(friend.Object.Position, Object.Position) < Sight).ToArray();
        foreach (var friend in friends)
            Disbelief.Strike(friend, Wet);
        Change(PaintPool.Blue);
        var mind = Object.Get<BTTankController>();
        alarm = mind.Rouse(); // he looks for them
        if (friends.MinBy(friend => Vector3.Distance(friend.Object.Position, Object.Position)) is { } nearest)
            mind.LookAt(nearest.Object.Position);
        Object.FindBelow<DamperBody>()?.Bump(2);
        drips = Object.Add(new SceneObject("drips", at: new(0, 0.9f, 0)) { new Particles { Recipe = Dripping } });
    }

    protected override void OnFixedUpdate()
    {
        if (tank.hp > 0 && (Time.Now > driesAt || !HasFriends(tank)))
            Object.Remove(this);
    }

    protected override void OnDestroy()
    {
        drips?.Destroy();
        alarm?.Dispose();
        if (tank is not { hp: > 0 })
            return;
        BattlefieldSounds.Splat.PlayAt(Object.Position, pitch: 0.7f);
        Change(Red);
    }

    /// <summary>Nobody goes on with whom he has fought until now.</summary>
    void Change(int team)
    {
        tank.teamID = team;
        foreach (var foe in GameOverDetector.Instance!.Enemies)
            if (foe.Object.Find<BTTankController>() is { } mind && (foe == tank || mind.target == tank))
                (mind.target, mind.lastTarget, mind.receiveDamage) = (null, null, false);
    }
}
