using Game.Combat.Bombs;

namespace Game.Devices.Hoops;

/// <summary>Counts the balls that fall through it. Its object is the middle of the ring.</summary>
public sealed class BasketHoop : Component
{
    readonly List<BasketBallBomb> ballPool = [];

    public delegate void Scored(BasketHoop hoop, BasketBallBomb ball, int score, bool isSwish);

    /// <summary>A ball has fallen through a hoop. A swish has touched nothing on its way.</summary>
    [field: ThreadStatic] public static event Scored? onBallScored;

    /// <summary>From how far a throw counts three points and not two, in metres over the ground.</summary>
    public float threePointDistance { get; init; } = 6.75f;

    /// <summary>Of the ring, in metres.</summary>
    public float netTopRadius { get; init; } = 0.225f;

    /// <summary>What is heard of a score, and of one that has touched nothing on its way; the same, unless given.</summary>
    public Sound? scoreClip { get; init; }

    /// <inheritdoc cref="scoreClip"/>
    public Sound? swishClip { get; init; }

    public BasketNet? Net { get; init; }

    protected override void OnCreate() => BasketBallBomb.onBasketBallInited += Watch;
    protected override void OnDestroy() => BasketBallBomb.onBasketBallInited -= Watch;

    protected override void OnLateUpdate()
    {
        for (var i = ballPool.Count - 1; i >= 0; i--)
            if (ballPool[i].Alive() is not { Exploded: false } ball)
                ballPool.RemoveAt(i);
            else if (ball.Score == 0)
                Check(ball);
    }

    void Watch(BasketBallBomb ball)
    {
        if (!ballPool.Contains(ball))
            ballPool.Add(ball);
    }

    void Check(BasketBallBomb ball)
    {
        var (before, now, ring) = (ball.LastPosition.Y, ball.CurrentPosition.Y, Object.Position);
        var (falls, rises) = (before > ring.Y && now <= ring.Y, before < ring.Y && now >= ring.Y);
        if (!falls && !rises || Aside(ball.CurrentPosition) > netTopRadius)
            return;
        if (rises)
        {
            ball.Score = -1; // from below: it is out of the game
            return;
        }
        ball.Score = Aside(ball.LaunchPosition) >= threePointDistance ? 3 : 2;
        DLog.L(() => $"[BasketHoop] 进球！{ball.Score}分{(ball.HasBounced ? "" : "（空心球）")}");
        onBallScored?.Invoke(this, ball, ball.Score, !ball.HasBounced);
        if (((ball.HasBounced ? null : swishClip) ?? scoreClip) is { } clip)
            clip.Play();
        else
            Log.Warn($"{Object.Name} has no sound for a score.");
        Net?.Bounce();
    }

    /// <summary>How far something is from the middle, over the ground.</summary>
    float Aside(Vector3 place) => new Vector2(place.X - Object.Position.X, place.Z - Object.Position.Z).Length();
}
