namespace Game.Combat.RunningGear;

/// <summary>Lets a track roll: its model has several looks, each moved on by a part of a link, and they are shown in turn.</summary>
public sealed class RollingLinks(ModelView view)
{
    /// <summary>The length of a link, in metres.</summary>
    public const float Pitch = TankTrack.TextureLength / 7;

    /// <summary>The most links that pass in a frame. With half a link or more, the eye would see them run backwards.</summary>
    const float MostLinks = 0.4f;

    float phase;

    /// <summary>Whether a view shows a track that can roll.</summary>
    public static bool CanRoll(ModelView view) => view.Shape is ModelPiece { Looks.Count: > 1 };

    /// <param name="way">How far the tank has gone forwards, in metres. The links on the ground stay there meanwhile.</param>
    public void Roll(float way)
    {
        phase -= Math.Clamp(way / Pitch, -MostLinks, MostLinks);
        phase -= MathF.Floor(phase);
        var looks = ((ModelPiece)view.Shape).Looks;
        view.Shape = looks[(int)MathF.Round(phase * looks.Count) % looks.Count];
    }
}
