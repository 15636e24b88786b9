using Game.Combat.Deaths;

namespace Game.Tanks.T61;

/// <summary>An oar of a boat. It lies on the oarlock, below which the part swings.</summary>
public sealed class Oar : Component, IEndsWithTank
{
    /// <summary>A long stroke, and a short one.</summary>
    const string Big = "T61_{0}_Paddle_0", Small = "T61_{0}_Paddle_1";

    ClipPlayer player = null!;

    /// <summary>1 for the right oar, -1 for the left one.</summary>
    public required int Side { get; init; }

    /// <summary>Swings it once. Backwards, it is a long stroke that runs from its end to its start.</summary>
    public void Swing(bool isForward, bool isBig)
    {
        player.Stop();
        player.Choose(Name(isBig || !isForward ? Big : Small));
        if (isForward)
        {
            player.PlayForward();
            return;
        }
        player.SetToEnd();
        player.PlayBack();
    }

    protected override void OnCreate() => player = Object.Add(new ClipPlayer { Clips = [Stroke(Big, 1), Stroke(Small, 0.55f)] });

    protected override void OnDisable() => player.Pause();

    string Name(string clip) => string.Format(clip, Side > 0 ? "R" : "L");

    /// <summary>Reaches out, dips the blade upright, pulls, and brings it back flat.</summary>
    Clip Stroke(string name, float length)
    {
        return new Clip(Name(name)).Turn(Side > 0 ? "right oar" : "left oar",
            [(0, default), (0.12f, At(9, 34, 0)), (0.17f, At(-13, 36, 75)), (0.4f, At(-15, -34, 85)), (0.47f, At(7, -38, 10)), (0.6f, default)]);

        Vector3 At(float rise, float ahead, float roll) => new(rise, -Side * ahead * length, Side * roll);
    }
}
