using Game.Ai;
using Game.Battle.Hud;
using Game.Battle.Levels;
using Game.Combat;
using Game.Combat.Equipment;
using Game.Combat.Melee;
using Game.Combat.RunningGear;
using Game.Workshop.Blocks;

namespace Game.Workshop.Guards;

/// <summary>
/// A guard who thinks that he gets through half a brick. He drives in at full speed, and is stuck there for good: he heaves and creaks, and fights no more. Whoever hits him
/// from behind drives him out like a cork.
/// </summary>
sealed class TooFat : VComponent
{
    /// <summary>How fast he comes, in metres per second: for once he is in a hurry.</summary>
    const float Hurry = 3.3f;

    /// <summary>His armour, which halves each hit as long as he is free: it is better to let him run into a wall.</summary>
    const int Ramparts = 100;

    /// <summary>Metres from his middle to his nose, and from the middle of the brick to his own when he sits tight.</summary>
    const float Nose = 1.65f, Seat = 0.25f;

    /// <summary>So near nobody is to be when he drives in, in metres: whoever he is after is not to be in the hole any more.</summary>
    const float Clear = 2.6f;

    /// <summary>Seconds in which he drives in, and between two attempts to get out.</summary>
    const float Slamming = 0.16f, Rest = 1.7f;

    /// <summary>How much narrower, and how much longer and higher he is in there.</summary>
    const float Narrow = 0.76f, Long = 1.12f;

    bool isTight;
    Spring squeeze = new(260, 7);
    SceneObject? eyes;

    /// <summary>On which he stands.</summary>
    public required CMapRoot Map { get; init; }

    /// <summary>Whether he sits in a hole or has popped out of it, and is no danger to anybody.</summary>
    public bool IsStuck { get; private set; }

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();
    DamperBody? Hull => field ??= Object.FindBelow<DamperBody>();

    /// <summary>Makes one of a guard that is not there yet.</summary>
    public static void Make(SceneObject guard, CMapRoot map)
    {
        var numbers = guard.Get<TankPropertySetter>();
        (numbers.setSpeed, numbers.setArmor) = (Hurry, Ramparts);
        if (guard.FindBelow<RollOverController>() is { rollOverDamage: var tracks })
            tracks.damage = (int)(tracks.damage * Construct_Tank.Damage);
        guard.Add(new TooFat { Map = map });
    }

    protected override void OnFixedUpdate()
    {
        if (!IsStuck && Tank.hp > 0 && Object.Find<BTTankController>() is { IsAwake: true } && FindHole() is var (cell, side, seat, way))
            Run(Sit(cell, side, seat, way));
    }

    protected override void OnUpdate()
    {
        squeeze.Follow(isTight ? 1 : 0, Time.Delta);
        Hull?.Object.LocalScale = Vector3.Lerp(Vector3.One, new(Narrow, Long, Long), squeeze.Value);
    }

    protected override void OnDestroy() => eyes.Alive()?.Destroy();

    /// <summary>The half of a brick into which he has just put his nose, where he will sit in it, and in which direction.</summary>
    /// <returns>The side of the brick on which that half is one of its <see cref="BlockSide.Walls"/>.</returns>
    (XYZPos Cell, int Side, Vector3 Seat, Vector3 Way)? FindHole()
    {
        var cell = MapBlocks.CellAt(Map.Object.PointToLocal(Object.Position + Object.Forward * Nose + new Vector3(0, 0.5f, 0)));
        var ahead = Map.Object.DirectionToLocal(Object.Forward);
        for (var side = 0; side < BlockSide.Walls.Count; side++)
        {
            var along = Vector3.Dot(BlockSide.Walls[side].U, ahead);
            if (MathF.Abs(along) < 0.7f || !IsTight(cell, side))
                continue;
            var way = BlockSide.Walls[side].U * MathF.Sign(along);
            var middle = MapBlocks.PlaceOf(cell) + BlockSide.Walls[side].Out * (CMapCommon.RECT_WIDTH / 4f);
            var seat = Map.Object.PointToWorld(middle - way * Seat) with { Y = Object.Position.Y };
            return BaseLifeObject.LifeObjectsPool.Exists(life => life != Tank && life.hp > 0 && Vector3.Distance(life.Object.Position, seat) < Clear) ? null
                : (cell, side, seat, Map.Object.DirectionToWorld(way));
        }
        return null;
    }

    /// <summary>Whether half of a brick is gone, with something solid on both sides of it. Where more is gone, he gets through.</summary>
    bool IsTight(XYZPos cell, int side)
    {
        if (Map.Blocks is not { } blocks || blocks[cell] is not { IsAir: false, IsBreakable: true, Wear: var wear } || !wear.IsOpen(side))
            return false;
        return blocks[cell + BlockSide.Walls[side].Beyond] is { IsAir: false } next && !next.Wear.IsOpen((side + 2) % BlockSide.Walls.Count);
    }

    IEnumerator<Wait> Sit(XYZPos cell, int side, Vector3 seat, Vector3 way)
    {
        using var idle = Object.Get<BTTankController>().Hold();
        var seated = Tank.PickUp();
        (IsStuck, isTight, Tank.armor) = (true, true, 0);
        var tracks = Object.FindBelow<RollOverController>()?.Object;
        tracks?.SetActive(false); // whoever leans on him is not run over
        var (from, turned) = (Object.Position, Object.Rotation);
        foreach (var step in Tank.Carry(Slamming, share => (Vector3.Lerp(from, seat, share * share), Quaternion.Slerp(turned, Space.Look(way), share))))
            yield return step;
        var words = Localization.Get("guard_is_stuck", Tank.nickName);
        Tell(words, seat + way * Nose);
        Object.Add(new Cork().As(out var cork));
        var (heavesAt, isLeft) = (Time.Now + Rest, false);
        while (Tank.hp > 0 && !cork.IsOut && IsTight(cell, side))
        {
            if (Time.Now > heavesAt)
            {
                Heave(isLeft);
                (heavesAt, isLeft) = (Time.Now + Rest, !isLeft);
            }
            yield return Wait.Step;
        }
        isTight = false;
        eyes.Alive()?.Destroy();
        GameTipsPool.TakeBack(words);
        if (Tank.hp == 0 && !cork.IsOut)
            yield break; // his wreck stays in there
        seated.Dispose();
        if (cork.IsOut)
            yield break;
        (IsStuck, Tank.armor) = (false, Ramparts); // somebody has shot his brick away, or the next one
        tracks?.SetActive(true);
        Object.Remove(cork);
    }

    void Tell(string words, Vector3 nose)
    {
        GuardSounds.Stuck.PlayAt(nose);
        Template.Make($"Effects/Block/{Block.Brick} gone", at: nose + new Vector3(0, 1, 0));
        squeeze.Push(9);
        eyes = Eyes.Over(Tank, isBlinking: true, size: 1.5f);
        GameTipsPool.ShowGameTip(words, positive: true);
    }

    void Heave(bool isLeft)
    {
        squeeze.Push(isLeft ? 7 : -7);
        if (isLeft)
            Hull?.Left();
        else
            Hull?.Right();
        GuardSounds.Heave.PlayAt(Object.Position);
        Template.Make($"Effects/Block/{Block.Brick} worn", at: Object.Position + new Vector3(0, 1, 0));
    }
}
