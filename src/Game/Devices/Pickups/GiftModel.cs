/*
 * Draws the parcel upwards from y = 0 as a body and a separate lid, which can therefore be turned
 * without the body. PickupTemplates finds that lid by its name and gives it to Restless.
 */
namespace Game.Devices.Pickups;

/// <summary>A parcel in striped paper, with a ribbon and a bow that is far too large. The lid is a piece of its own.</summary>
public sealed class GiftModel : Model
{
    /// <summary>Metres.</summary>
    public const float Size = 0.95f;

    static readonly Paint Paper = new(0x8B4FD1, 0.3f), Stripe = new(0xA873E6, 0.3f), Ribbon = new(0xFFC93A, 0.55f, glow: 0.12f);

    protected override void Draw(Pen pen)
    {
        const float Height = 0.72f;
        pen.In(Paper).Box(0, Height / 2, 0, Size, Height, Size, 0.05f);
        for (var i = -1; i <= 1; i += 2)
        {
            // Stripes stand out 0.006 from each side of the paper and the ribbon 0.02, so the
            // ribbon covers the stripes and no two faces lie in one plane.
            pen.In(Stripe).Box(i * 0.27f, Height / 2, 0, 0.12f, Height - 0.04f, Size + 0.012f, 0.01f);
            pen.In(Stripe).Box(0, Height / 2, i * 0.27f, Size + 0.012f, Height - 0.04f, 0.12f, 0.01f);
        }
        pen.In(Ribbon).Box(0, Height / 2, 0, 0.17f, Height, Size + 0.04f, 0.015f);
        pen.In(Ribbon).Box(0, Height / 2, 0, Size + 0.04f, Height, 0.17f, 0.015f);
        // Heights below count from the body's top, 0.72 up; the lid's box spans 0 to 0.18 there.
        var lid = pen.Piece("lid", at: new(0, Height, 0));
        lid.In(Paper).Box(0, 0.09f, 0, Size + 0.1f, 0.18f, Size + 0.1f, 0.04f);
        lid.In(Ribbon).Box(0, 0.095f, 0, 0.17f, 0.2f, Size + 0.13f, 0.015f);
        lid.In(Ribbon).Box(0, 0.095f, 0, Size + 0.13f, 0.2f, 0.17f, 0.015f);
        lid.In(Ribbon).Ball(new(0, 0.27f, 0), 0.1f);
        foreach (var side in new[] { -1, 1 })
        {
            lid.At(new(side * 0.24f, 0.33f, 0), turn: new(0, 0, side * 24)).In(Ribbon).Hoop(default, Vector3.UnitZ, 0.16f, 0.062f);
            lid.In(Ribbon).Taper(0.06f, 0.02f, 6, new Vector3(0, 0.25f, 0), new(side * 0.22f, 0.24f, 0.2f), new(side * 0.4f, 0.19f, 0.34f));
        }
    }
}
