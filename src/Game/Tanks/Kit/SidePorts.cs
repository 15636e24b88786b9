using Game.Combat.Skills;
using Game.Combat.Sounds;
using static Game.Presentation.Paints;

namespace Game.Tanks.Kit;

/// <summary>Brass guns behind lids in the left side of a hull, three of them: see <see cref="GunDeck"/>.</summary>
public static class SidePorts
{
    const int Count = 3;

    /// <summary>Seconds at which the ports open, and close again.</summary>
    static readonly float[] Opens = [0, 1 / 3f, 2 / 3f], Closes = [17 / 6f, 19 / 6f, 3.5f];

    /// <summary>A port. Makes the parts "lid 1", "port 1", which runs out, and on it "gun port 1".</summary>
    /// <param name="number">1 to 3.</param>
    /// <param name="at">The middle of the opening.</param>
    /// <param name="size">Width and height of the lid, in metres.</param>
    /// <param name="calibre">Of the gun, which hides behind the lid with all of its length.</param>
    public static void SidePort(this Pen hull, int number, Vector3 at, Vector2 size, float calibre, float length, MuzzleTip tip)
    {
        hull.In(Black).Box(at, new(0.03f, size.Y - 0.05f, size.X - 0.04f), 0.01f);
        var port = hull.Piece($"port {number}", at: at + new Vector3(length + 0.03f, 0, 0), turn: new(0, -90, 0));
        port.Gun(default, calibre, length, tip, sleeve: 0.2f, name: $"gun port {number}", metal: Brass);
        var lid = hull.Piece($"lid {number}", at: at + new Vector3(-0.02f, size.Y / 2, 0));
        lid.In(TeamHull).Box(0, -size.Y / 2, 0, 0.03f, size.Y, size.X, 0.012f);
        lid.In(Brass).Disc(new(-0.01f, -size.Y / 2, 0), -Vector3.UnitX, size.Y * 0.22f, 0.02f, 12);
    }

    /// <summary>Port by port, the lids flip up and the guns run out; when they have fired, they go home.</summary>
    /// <param name="way">How far a gun runs out, in metres.</param>
    /// <param name="signal">What is heard at first.</param>
    /// <param name="along">See <see cref="Folding.Along"/>.</param>
    public static Folding Open(float way, Sound? signal = null, params Folding[] along)
    {
        var clip = new Clip("ports");
        for (var i = 0; i < Count; i++)
        {
            var (open, close) = (Opens[i], Closes[i]);
            clip.Turn($"lid {i + 1}", [(open, default), (open + 0.16f, new(0, 0, -128)), (open + 0.24f, new(0, 0, -112)),
                (close + 0.14f, new(0, 0, -112)), (close + 0.3f, default)]);
            clip.Move($"port {i + 1}", [(open + 0.1f, default), (open + 0.3f, new(0, 0, way + 0.06f)), (open + 0.4f, new(0, 0, way)),
                (close, new(0, 0, way)), (close + 0.18f, default)]);
        }
        return new()
        {
            Clip = clip,
            ComesHome = true,
            Along = along,
            Cues =
            [
                new(0, signal),
                .. Opens.Select(static (time, i) => new Cue(time, SideSounds.Port, Part: $"lid {i + 1}", Bump: 0.3f)),
                .. Closes.Select(static (time, i) => new Cue(time, SideSounds.Port, Part: $"lid {i + 1}")),
            ],
        };
    }
}
