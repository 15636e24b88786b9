using Game.Battlefield.Props;
using Game.Workshop.Online.Wreckers;

namespace Game.Workshop.Online.Landmarks;

/// <summary>
/// Where a great ball lies. Somebody may pull it out by a chain. Shells of players disturb it: with each the chain comes lower, and it looks where the shell flew. After
/// the last of them it wants to go there.
/// </summary>
sealed class GreatBallPlace : VComponent
{
    /// <summary>How many shells wake it at once.</summary>
    public const int Shells = 3;

    /// <summary>How quickly one sees that it has been disturbed, and how it turns, as shares in each second.</summary>
    const float Haste = 4, Turning = 14;

    /// <summary>Metres from which its chain comes, and metres per second that a shell gives the ball.</summary>
    const float High = 14, Knock = 5;

    /// <summary>Metres: how broad the mark is that says where it wants to go, and how much longer each shell makes it.</summary>
    const float Breadth = 3, Length = 4;

    static readonly Color Dark = Color.Hex(0x17130F, 0.92f), Light = Color.Hex(0xFFC93C, 0.8f);

    SceneObject? chain;
    Quaternion lying;
    Spring knocked = new(220, 7);

    /// <summary>How far shells have woken it, from 0 to 1, as one sees it.</summary>
    float roused;

    public required SceneObject Ball { get; init; }

    /// <summary>What is left of its own chain. One doesn't see it beside a new one.</summary>
    public required SceneObject Torn { get; init; }

    public required Obstacle Body { get; init; }
    public required Decal Hole { get; init; }

    /// <summary>Says where it wants to go.</summary>
    public required Decal Wish { get; init; }

    /// <summary>Feels the shells.</summary>
    public required Fragile Skin { get; init; }

    /// <summary>Whether one runs into it there.</summary>
    public bool IsAtHome
    {
        get => Body.IsThere;
        set
        {
            if (value != Body.IsThere)
                Body.IsThere = value;
        }
    }

    protected override void OnCreate() => lying = Ball.LocalRotation;

    protected override void OnEnable()
    {
        Skin.Struck += Disturb;
        Skin.Broken += Disturb;
    }

    protected override void OnDisable()
    {
        Skin.Struck -= Disturb;
        Skin.Broken -= Disturb;
    }

    /// <summary>Shows how it lies in its hole, asleep or disturbed.</summary>
    public void Lie()
    {
        if (Skin.Felt == 0 && roused == 0)
            return;
        var goal = (float)Skin.Felt / Shells;
        roused += Math.Clamp(goal - roused, -Haste * Time.Delta, Haste * Time.Delta);
        knocked.Follow(0, Time.Delta);
        if (Skin.Felt == 0 && roused == 0)
        {
            Rest();
            return;
        }
        var middle = Object.Position + new Vector3(0, GreatBall.Middle, 0);
        Hang(middle + Skin.Blow * knocked.Value, middle + new Vector3(0, High, 0), Skin.Blow, awake: 0, lift: 0);
        var length = Length * Shells * roused;
        Wish.Size = new(Breadth, length);
        Wish.Color = Light.Fade(Math.Min(1, length));
        Wish.Object.Position = Object.Position + Skin.Blow * (GreatBall.Radius + length / 2) + new Vector3(0, 0.07f, 0);
        Wish.Object.Rotation = Space.Look(Skin.Blow);
    }

    /// <summary>Shows it on its chain.</summary>
    /// <param name="place">Its middle.</param>
    /// <param name="hook">Where the chain comes from.</param>
    /// <param name="way">Where it looks.</param>
    /// <param name="awake">How far it has turned there, from 0 to 1. If it has been disturbed, it is at least as far as that.</param>
    /// <param name="lift">How far it is out of its hole, from 0 to 1.</param>
    /// <param name="slack">The share of its way that the chain has still to come down.</param>
    public void Hang(Vector3 place, Vector3 hook, Vector3 way, float awake, float lift, float slack = 1)
    {
        roused = Math.Min(roused, 1 - lift); // from then on it is awake by itself
        var up = (hook - place).Normalised();
        var turn = Space.Look(Vector3.Cross(Vector3.Cross(up, way), up), up);
        var wanted = Quaternion.Slerp(Object.Rotation * lying, turn * Quaternion.Inverse(WreckingBallModel.Lean), Math.Max(awake, roused));
        Ball.Position = place;
        Ball.Rotation = Quaternion.Slerp(Ball.Rotation, wanted, Math.Min(1, Turning * Time.Delta));
        if (chain == null)
            Object.Add(chain = Model.Of<CraneChainModel>().Stand());
        chain.SetActive(true);
        Torn.SetActive(false);
        (chain.Position, chain.Rotation) = (place + up * (GreatBall.Radius + High * Math.Min(slack, 1 - roused)), turn);
        (Hole.Color, Wish.Color) = (Dark.Fade(lift), Color.Clear);
    }

    /// <summary>It lies in its hole again.</summary>
    public void Rest()
    {
        (Ball.LocalPosition, Ball.LocalRotation, Hole.Color, Wish.Color, roused) = (new(0, GreatBall.Middle, 0), lying, Color.Clear, Color.Clear, 0);
        chain?.SetActive(false);
        Torn.SetActive(true);
    }

    void Disturb()
    {
        knocked.Push(Knock);
        WreckingSounds.Crash.PlayAt(Object.Position, volume: 0.3f + 0.1f * Skin.Felt, pitch: 1.7f - 0.2f * Skin.Felt);
    }
}
