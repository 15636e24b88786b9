namespace Game.Presentation;

/// <summary>The colours of the tank family. One accent a tank, and it names the weapon: cyan for beams, yellow for missiles, brass for what is heavy or old,
/// violet for magic, orange for fire.</summary>
public static class Paints
{
    /// <summary>The team's colour from light to dark: turret, hull, fittings, tub.</summary>
    public static readonly Paint Team = new(0xFFFFFF, 0.18f, 1), TeamHull = new(0xDEDEDE, 0.05f, 1), TeamFitting = new(0xCCCCCC, 0.08f, 1),
        TeamTub = new(0x969696, 0.15f, 1), TeamGrille = new(0x5C5C5C, 0.2f, 1);

    public static readonly Paint Steel = new(0x5A5E68, 0.45f), Dark = new(0x2E3036, 0.25f), Black = new(0x121216, 0), Link = new(0x55565C, 0.35f),
        Tooth = new(0x7A7A7E, 0.5f);

    public static readonly Paint Cream = new(0xF6EBD4, 0.2f), White = new(0xFFFFFF, 0.3f), Wood = new(0xA9733F, 0.1f), Cloth = new(0xC9AE7C, 0.05f),
        Plank = new(0xD3A06A, 0.1f), Olive = new(0x7E8B5A, 0.05f), Glass = new(0xA9DCE8, 1), Brass = new(0xD2932B, 0.5f), Pink = new(0xF59CB4, 0.3f),
        Yellow = new(0xFFCB2E, 0.35f);

    public static readonly Paint Lamp = new(0xFFF0B8, 0.3f, glow: 1), Ember = new(0xFF8A1E, 0.3f, glow: 1),
        Beam = new(0x53E6F2, 0.3f, glow: 1);
}
