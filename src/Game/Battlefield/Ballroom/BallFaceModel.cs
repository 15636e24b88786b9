using Game.Battlefield.Belongings;

namespace Game.Battlefield.Ballroom;

/// <summary>How the ball of mirrors laughs: it looks along z, and the mirrors pass behind its eyes.</summary>
sealed class BallFaceModel : Model
{
    /// <summary>From the middle of the ball, in metres.</summary>
    const float Radius = BallModel.Radius + 0.1f;

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        pen.Laugh(new(Radius), half: 1.6f, height: -0.55f, deep: 1.2f);
        foreach (var side in new[] { -1, 1 })
        {
            var way = new Vector3(0.33f * side, 0.2f, 1).Normalised();
            pen.Along(way * (Radius - 0.35f), way with { X = 0 }).Eye(0.85f);
        }
    }
}
