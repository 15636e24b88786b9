/*
 * Holds the paints that the shell drawings and tables share, so a new tone here changes the shells
 * that use it: Copper, for one, colours the Band of both Round and Spike. Trail colours are set
 * apart from these, in the tables.
 */
namespace Game.Combat.Projectiles.Shells;

/// <summary>The colours of shells: warm for what bursts, cold for what goes through.</summary>
static class ShellPaints
{
    public static readonly Paint Steel = new(0x8D95A3, 0.5f), Dark = new(0x34363E, 0.35f), Iron = new(0x3C4150, 0.55f), Copper = new(0xC9743A, 0.55f),
        Brass = new(0xE0A83C, 0.5f),
        Cream = new(0xF6EBD4, 0.25f), White = new(0xFFFFFF, 0.35f), Orange = new(0xF07A28, 0.3f), Red = new(0xDB3A2C, 0.3f), Yellow = new(0xFFCB2E, 0.3f),
        Blue = new(0x3F76C8, 0.4f), Sky = new(0x7FC4F2, 0.35f), Navy = new(0x283B73, 0.4f), Green = new(0x5FB548, 0.3f), Olive = new(0x78864C, 0.2f),
        Violet = new(0x8C5FD0, 0.35f),
        Pink = new(0xF57FA0, 0.35f), Blood = new(0xA3162E, 0.45f), Rock = new(0x5A4A44, 0.1f), Wood = new(0xC08A50, 0.15f);

    /// <summary>
    /// These pass a glow; the paints above leave it at its default.
    /// </summary>
    public static readonly Paint Spark = new(0xFFF07A, 0.3f, glow: 1), Ember = new(0xFF7A1E, 0.3f, glow: 1), Halo = new(0x5FF2E6, 0.3f, glow: 1);
}
