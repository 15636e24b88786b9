using static Game.Presentation.Paints;

namespace Game.Battlefield.Props;

/// <summary>A hand mirror in a wooden disc with eight brass knobs, one for each way in which it can look.</summary>
sealed class TurningMirrorModel : Model
{
    const float Radius = 1.45f, Height = 0.14f;
    const int Notches = 8;

    protected override void Draw(Pen pen)
    {
        pen.In(Wood).Lathe(40, (Radius, 0), (Radius, Height * 0.6f), (Radius - 0.06f, Height), (0, Height));
        pen.In(Cream).Hoop(new(0, Height, 0), Vector3.UnitY, Radius - 0.42f, 0.025f, segments: 40);
        for (var i = 0; i < Notches; i++)
        {
            var (sine, cosine) = MathF.SinCos(i * MathF.Tau / Notches);
            pen.In(Brass).Dome(new(sine * (Radius - 0.2f), Height - 0.02f, cosine * (Radius - 0.2f)), 0.11f, segments: 10);
        }
        MirrorModel.DrawMirror(pen.Piece("mirror", at: new(0, 0.05f, 0)));
    }
}
