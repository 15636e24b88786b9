/*
 * Feeds CapsuleModel a cup colour and a stopwatch whose dial and hand are drawn on both faces.
 */
namespace Game.Devices.Pickups;

/// <summary>A stopwatch: no more waiting.</summary>
public sealed class StopwatchCapsuleModel : CapsuleModel
{
    static readonly Paint Case = new(0xF2C14E, 0.5f), Dial = new(0xFFFFFF, 0.2f, glow: 0.3f), Hand = new(0xD8352B, 0.2f);

    protected override Paint Cup => new(0x37A66B, 0.35f);

    protected override void DrawGift(Pen pen)
    {
        pen.In(Case).Disc(new(0, 0, 0.06f), -Vector3.UnitZ, 0.24f, 0.12f, segments: 24);
        pen.In(Case).Rod(new(0, 0.22f, 0), new(0, 0.32f, 0), 0.045f);
        foreach (var side in new[] { -1, 1 })
            pen.In(Dial).Disc(new(0, 0, side * 0.055f), Vector3.UnitZ * side, 0.19f, 0.015f, segments: 24);
        // The turn changes sign with the side, -40 degrees on one face and 40 on the other, so the
        // hand leans the same way for whoever looks at either.
        foreach (var side in new[] { -1, 1 })
            pen.At(new(0, 0, side * 0.075f), turn: new(0, 0, -40 * side)).In(Hand).Box(0, 0.07f, 0, 0.035f, 0.17f, 0.012f, 0);
    }
}
