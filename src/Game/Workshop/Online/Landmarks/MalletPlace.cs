using Game.Battlefield.Props;

namespace Game.Workshop.Online.Landmarks;

/// <summary>Where a mallet lies. It may rise by itself.</summary>
sealed class MalletPlace : VComponent
{
    public required SceneObject Look { get; init; }
    public required Obstacle[] Body { get; init; }

    /// <summary>The middle of its head.</summary>
    public Vector3 Head => Look.PointToWorld(MalletModel.Head);

    /// <summary>Shows it somewhere else.</summary>
    /// <param name="head">The middle of its head.</param>
    public void Hold(Vector3 head, Quaternion turn)
    {
        Look.Rotation = turn;
        Look.Position += head - Head;
    }

    /// <summary>The mallet has been taken, and will not lie there again.</summary>
    public void GiveWay()
    {
        foreach (var part in Body)
            if (!part.IsDestroyed)
                part.Vanish();
    }
}
