using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Where a great ball lies. Somebody may pull it out by a chain.</summary>
sealed class GreatBallPlace : VComponent
{
    static readonly Color Dark = Color.Hex(0x17130F, 0.92f);

    SceneObject? chain;
    Quaternion lying;

    public required SceneObject Ball { get; init; }
    public required Obstacle Body { get; init; }
    public required Decal Hole { get; init; }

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

    /// <summary>Shows it on its chain.</summary>
    /// <param name="place">Its middle.</param>
    /// <param name="hook">Where the chain comes from.</param>
    /// <param name="way">Where it looks.</param>
    /// <param name="awake">How far it has turned there, from 0 to 1.</param>
    /// <param name="lift">How far it is out of its hole, from 0 to 1.</param>
    /// <param name="slack">Metres that the chain has still to come down.</param>
    public void Hang(Vector3 place, Vector3 hook, Vector3 way, float awake, float lift, float slack = 0)
    {
        var up = (hook - place).Normalised();
        var turn = Space.Look(Vector3.Cross(Vector3.Cross(up, way), up), up);
        Ball.Position = place;
        Ball.Rotation = Quaternion.Slerp(Object.Rotation * lying, turn * Quaternion.Inverse(WreckingBallModel.Lean), awake);
        if (chain == null)
            Object.Add(chain = Model.Of<CraneChainModel>().Stand());
        chain.SetActive(true);
        (chain.Position, chain.Rotation) = (place + up * (GreatBall.Radius + slack), turn);
        Hole.Color = Dark.Fade(lift);
    }

    /// <summary>It lies in its hole again.</summary>
    public void Rest()
    {
        (Ball.LocalPosition, Ball.LocalRotation, Hole.Color) = (new(0, GreatBall.Middle, 0), lying, Color.Clear);
        chain?.SetActive(false);
    }
}
