using Game.Ai.Navigation;
using Game.Battle;
using Game.Battle.Modes;
using Game.Combat;
using Game.Combat.Damages;
using Game.Combat.Frames;
using Game.Combat.Projectiles;
using Game.Workshop.Blocks;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Wreckers;

/// <summary>
/// The great balls sleep in the holes that they have made. Now and then one of them wakes up, and swings through the map: bricks in its way are gone, and tanks fly
/// aside. It goes where it finds most of both, so one can lure others there. Players can wake one themselves. If their shells have disturbed it, it goes where the last
/// of them flew, and what it does is their work. See <see cref="WreckingCrewView"/> for how one sees it come.
/// </summary>
sealed partial class WreckingCrew : GreatToy
{
    /// <summary>Seconds until the first one wakes up, and from one swing to the next.</summary>
    const float First = 12, Pause = 9;

    /// <summary>How many of these seconds have to be over before shells wake one.</summary>
    const float Deep = 4;

    /// <summary>How far it is out of its hole when one can drive there.</summary>
    const float Loose = 0.35f;

    /// <summary>Degrees between the ways from which a ball chooses, and how long they are, in metres.</summary>
    const int Turn = 10;
    static readonly float[] Lengths = [24, 20, 16, 12];

    /// <summary>Seconds of a way after which one looks again what it leads through.</summary>
    const float Glance = 0.1f;

    /// <summary>Metres: how deep a wall has to stick in the ball to notice it, and how far a tank reaches from its middle.</summary>
    const float Bite = 0.4f, Hull = 0.8f;

    /// <summary>How many bricks a tank is worth, and to go just where a player wants, compared with the other way.</summary>
    const float Tank = 1.5f, Wish = 1000;

    /// <summary>Metres from the way where a tank comes down, how far ahead that is, and how far from the edge of the map at least: it may slide on.</summary>
    const float Aside = 7, Ahead = 3, Edge = 4.5f;

    /// <summary>Seconds for which a tank flies, and the share of its hit points that it costs: more, and the last ones too, if another player has sent the ball.</summary>
    const float Flight = 0.9f, Pain = 0.2f, SentPain = 0.4f;

    /// <summary>Metres per second that it gives to whatever lies about, and seconds until that bursts if it can.</summary>
    const float Kick = 13, Fuse = 0.9f;

    readonly HashSet<SceneObject> struck = [];
    readonly List<Collider> near = [];

    /// <summary>Who has slept longest comes first, and wakes first if several are disturbed: else one team would have more of them than the other.</summary>
    GreatBallPlace[] balls = [];
    float rest = First;
    int pass;

    /// <summary>Who has woken the one that goes on; nobody if it has by itself.</summary>
    Shooter sender;

    /// <summary>The one that goes on, if any does.</summary>
    [Sync] public partial Swing Swing { get; private set; }

    static CMapRoot Map => CMapGameSceneModule.Instance!.targetRoot;

    protected override Sound Blow => WreckingSounds.Crash;

    protected override void OnStart() => balls = [.. Scene.FindAll<GreatBallPlace>().OrderBy(static _ => Chance.Next())];

    protected override void OnFixedUpdate()
    {
        foreach (var ball in balls)
            if (!ball.IsDestroyed)
            {
                var isOnItsWay = Swing.IsOn && Swing.hole == ball.Object.Position;
                ball.IsAtHome = !isOnItsWay || Swing.LiftAt(Swing.Age) < Loose;
                if (isOnItsWay)
                    ball.Skin.Restore();
            }
        if (!Network.IsServer)
            return;
        if (NetGameController.instance is not { state: GameState.InGame, IsWarmUp: false } || balls.Length == 0)
            (Swing, rest) = (default, First);
        else if (!Swing.IsOn)
        {
            rest -= Time.Delta;
            if (rest < Pause - Deep && Array.Find(balls, static ball => ball.Skin.IsBroken) is { } roused)
                Wake(roused);
            else if (rest <= 0)
                Wake(Array.Find(balls, static ball => ball.Skin.Felt > 0) ?? balls[0]);
        }
        else if (Swing.Age >= Swing.Duration)
            Swing = default;
        else if (Swing.Age >= Swing.Warning)
            Wreck(Swing.At(Swing.Age));
    }

    void Wake(GreatBallPlace ball)
    {
        balls = [.. balls.Where(other => other != ball), ball];
        (rest, sender, var wish) = ball.Skin.Felt > 0 ? (Pause, ball.Skin.By, ball.Skin.Blow) : (Pause, default, default);
        var (hole, most) = (ball.Object.Position, float.MinValue);
        for (var turn = 0; turn < 360; turn += Turn)
            foreach (var length in Lengths)
            {
                var way = new Swing(NetFrame.CurrentFrame, hole, hole + Vector3.Transform(new(0, 0, length), Space.Turn(0, turn) * Space.Look(wish)));
                if (WorthOf(way) is >= 0 and var worth && worth + Chance.Between(0, 1f) + Wish * Vector3.Dot(way.Way, wish) is var value && value > most)
                    (Swing, most) = (way, value);
            }
    }

    /// <summary>How much happens on a way, in bricks. Below 0 if it leads off the map, over those who have just come, or through what does not break.</summary>
    static float WorthOf(Swing way)
    {
        const float No = -10;
        if (Inside(way.far) != way.far)
            return No;
        var starts = TeamStartPosition.teamAPoses.Concat(TeamStartPosition.teamBPoses).Select(static start => start.Position).ToArray();
        var (bricks, tanks) = (new HashSet<XYZPos>(), new HashSet<BaseLifeObject>());
        for (var age = Swing.Warning; age < Swing.Warning + Swing.Pass; age += Glance)
        {
            var ball = way.At(age);
            if (starts.Any(start => IsStruck(start, ball)))
                return No;
            foreach (var cell in BlocksAt(ball))
                if (Map.Blocks![cell].RawID == Block.Brick)
                    bricks.Add(cell);
                else
                    return No;
            foreach (var life in BaseLifeObject.LifeObjectsPool)
                if (life.hp > 0 && IsStruck(life.Center, ball))
                    tanks.Add(life);
        }
        return bricks.Count + Tank * tanks.Count;
    }

    /// <summary>What stands on the floor where the ball is.</summary>
    static IEnumerable<XYZPos> BlocksAt(Vector3 ball)
    {
        var place = Map.Object.PointToLocal(ball);
        var above = Math.Max(0, place.Y - 2 * CMapCommon.RECT_HEIGHT);
        var breadth = MathF.Sqrt(Math.Max(0, GreatBall.Radius * GreatBall.Radius - above * above)) - Bite;
        if (breadth <= 0)
            yield break;
        var (from, to) = (MapBlocks.CellAt(place - new Vector3(breadth, 0, breadth)), MapBlocks.CellAt(place + new Vector3(breadth, 0, breadth)));
        for (var x = from.x; x <= to.x; x++)
            for (var z = from.z; z <= to.z; z++)
            {
                var (cell, half) = (new XYZPos(x, 1, z), CMapCommon.RECT_WIDTH / 2f);
                var way = Vector3.Abs(place - MapBlocks.PlaceOf(cell)) - new Vector3(half);
                if (!Map.Blocks![cell].IsAir && new Vector2(Math.Max(0, way.X), Math.Max(0, way.Z)).Length() < breadth)
                    yield return cell;
            }
    }

    /// <param name="tank">Its middle.</param>
    static bool IsStruck(Vector3 tank, Vector3 ball) => Vector3.Distance(tank, ball) < GreatBall.Radius + Hull;

    /// <summary>The nearest place that lies on the map.</summary>
    /// <param name="edge">Metres from its edge at least.</param>
    static Vector3 Inside(Vector3 place, float edge = CMapCommon.RECT_WIDTH / 2f)
    {
        var (bound, half) = (Map.boundXZ, CMapCommon.RECT_WIDTH / 2f);
        var (x, z) = (bound.x * half - edge, bound.z * half - edge);
        return new(Math.Clamp(place.X, -x, x), place.Y, Math.Clamp(place.Z, -z, z));
    }

    void Wreck(Vector3 ball)
    {
        var now = Swing.PassAt(Swing.Age);
        if (now != pass)
            struck.Clear();
        pass = now;
        foreach (var cell in BlocksAt(ball))
            Map.Object.FindAllBelow<Construct_QuadObject>().FirstOrDefault(kind => kind.Kind == Map.Blocks![cell].RawID && kind.Kind == Block.Brick)?.Smash(cell);
        foreach (var life in BaseLifeObject.LifeObjectsPool)
            if (life is NetTankBody { hp: > 0 } tank && IsStruck(tank.Center, ball) && struck.Add(tank.Object))
                Throw(tank, ball);
        near.Clear();
        World.FindInSphere(ball, GreatBall.Radius, near, Layer.Default, triggers: false);
        foreach (var collider in near)
            if (collider.Body is { IsKinematic: false } thing && struck.Add(thing.Object))
            {
                thing.Velocity = ((thing.Object.Position - ball) with { Y = 0 }).Normalised() * Kick + new Vector3(0, Kick, 0);
                thing.Object.Find<NetTriggerExplosionObject>()?.SerLight(Fuse);
            }
    }

    /// <summary>To the side on which it stands, or over the way if it would fly off the map there.</summary>
    void Throw(NetTankBody tank, Vector3 ball)
    {
        var (way, aside) = (pass == 0 ? Swing.Way : -Swing.Way, Vector3.Cross(Vector3.UnitY, Swing.Way) * Aside);
        if (Vector3.Dot(tank.Object.Position - ball, aside) < 0)
            aside = -aside;
        var place = ball with { Y = tank.Object.Position.Y } + way * Ahead + aside;
        if (Inside(place, Edge) != place)
            place = Inside(place - 2 * aside, Edge);
        var isSent = sender.Object is { } by && by != tank.Object;
        Strike(tank, isSent ? (int)(tank.maxHp * SentPain) : ShareOf(tank, Pain), NavGround.instance?.Nearest(place) ?? place, Flight, sender);
    }
}
