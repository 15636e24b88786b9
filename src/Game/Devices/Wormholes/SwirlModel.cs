namespace Game.Devices.Wormholes;

/// <summary>Five arms of foam that run into the middle.</summary>
/// <remarks>They lie flat, so that one sees them from above.</remarks>
sealed class SwirlModel : Model
{
    const int Arms = 5;

    static readonly Paint Foam = new(0xBFF1FF, 0.2f, glow: 0.6f);

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var arm = 0; arm < Arms; arm++)
            pen.At(default, turn: new(0, arm * 360f / Arms, 0)).In(Foam).Taper(0.09f, 0.02f, 6, [.. Enumerable.Range(0, 14).Select(static i =>
            {
                var share = i / 13f;
                var (sine, cosine) = MathF.SinCos(share * 3.6f);
                return new Vector3(cosine, 0, sine) * (DrainModel.Radius * (1 - 0.85f * share)) + new Vector3(0, 0.06f, 0);
            })]);
    }
}
