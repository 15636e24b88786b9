namespace Engine.Modelling;

/// <summary>What a pen paints with.</summary>
/// <param name="Gloss">How much the surface shines: 0 is felt, 0.15 a toy, 0.5 metal. Keep large flat plates below 0.1, or they turn white.</param>
/// <param name="Team">The share that takes the team's colour; the paint's own is then only a shade of it.</param>
/// <param name="Glow">Light of its own, whatever the sun does.</param>
/// <param name="Sway">How far the wind moves it, in metres.</param>
public readonly record struct Paint(Color Color, float Gloss = 0.15f, float Team = 0, float Glow = 0, float Sway = 0)
{
    /// <param name="rgb">As <c>0xRRGGBB</c>.</param>
    public Paint(uint rgb, float gloss = 0.15f, float team = 0, float glow = 0, float sway = 0) : this(Color.Hex(rgb), gloss, team, glow, sway) { }

    internal Bytes4 Surface => new(Team, Gloss, Glow, Sway);
}
