namespace Game.Devices.Pickups;

/// <summary>A ball from a toy machine: coloured below, clear above, and one sees what is in it.</summary>
public abstract class CapsuleModel : Model
{
    /// <summary>Metres.</summary>
    const float Radius = 0.52f;

    static readonly Paint Rim = new(0xFFFFFF, 0.5f), Shine = new(0xFFFFFF, 1, glow: 0.3f);

    protected abstract Paint Cup { get; }

    /// <summary>What is in it, about the origin, half a metre high.</summary>
    protected abstract void DrawGift(Pen pen);

    protected override void Draw(Pen pen)
    {
        pen.At(default, turn: new(180, 0, 0)).In(Cup).Dome(default, Radius, latitude: 2);
        pen.In(Cup).Disc(new(0, -0.05f, 0), Vector3.UnitY, Radius - 0.03f, 0.05f, segments: 20);
        pen.In(Rim).Hoop(default, Vector3.UnitY, Radius, 0.045f);
        DrawGift(pen.At(0, 0.27f, 0));
        foreach (var lean in new[] { -36, 36 }) // the clear half is told by its edges and a glint
            pen.At(default, turn: new(0, lean, 0)).In(Shine).Tube(0.014f, [.. Enumerable.Range(0, 13).Select(static i =>
            {
                var (sine, cosine) = MathF.SinCos(MathF.PI * i / 12);
                return new Vector3(cosine * Radius, sine * Radius, 0);
            })]);
        pen.In(Shine).Blob(new(0.2f, 0.42f, -0.2f), new(0.07f, 0.04f, 0.05f));
    }
}
