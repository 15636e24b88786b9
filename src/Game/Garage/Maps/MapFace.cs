using Game.Showcase;

namespace Game.Garage.Maps;

/// <summary>The front of a map's box: its photo, glued on, and above that a rubber stamp.</summary>
sealed class MapFace : UiComponent
{
    static readonly Vector2 Frame = new(142, 88), Print = new(112, 30);

    static readonly BoxLook Paper = new() { Top = Color.Hex(0xFFFBF0), Bottom = Color.Hex(0xF3E8D2), Shadow = 3, ShadowDrop = 1 },
        Sky = new() { Top = Color.Hex(0x9FD3EE), Bottom = Color.Hex(0xF6E3BE) };

    readonly PictureView picture = new();
    readonly Label stamp = new() { Shrinks = true, Align = Anchor.Centre };
    readonly Box ring = new() { Radius = 6 };
    UiObject print = null!, nothing = null!;

    /// <summary>The picture of the map, or null if there is none on this device.</summary>
    public Picture? Photo { get => picture.Picture; set => picture.Picture = value; }

    /// <summary>For a place on the front. It looks back.</summary>
    public static SceneObject Build()
    {
        var face = new MapFace();
        return new("face", at: new(0, 0.27f, -0.012f), scale: new(1 / MapShelf.UnitsPerMetre))
        {
            new UiObject("canvas", size: Frame)
            {
                new Canvas { IsInScene = true },
                face,
                new("paper", Anchor.Fill) { new Box(Paper, 3) },
                new("photo", Anchor.Fill, size: new(-8, -8))
                {
                    new Box(Sky),
                    new("nothing", out face.nothing, size: new(46)) { new Icon("bricks") { Color = new(1, 1, 1, 0.55f) } },
                    new("picture", Anchor.Fill) { face.picture },
                },
                new("stamp", out face.print, at: new(10, -24), size: Print, turn: 7, active: false)
                {
                    face.ring,
                    new("word", Anchor.Fill, size: new(-12, -6)) { face.stamp },
                },
            },
        };
    }

    protected override void OnUpdate()
    {
        var isTaken = Photo != null && Photographer.Has(Photo);
        if (nothing.IsSwitchedOn == isTaken)
            nothing.SetActive(!isTaken);
    }

    /// <summary>Stamps a word onto it; nothing, if that is empty.</summary>
    public void Stamp(string word, Color ink)
    {
        print.SetActive(word.Length > 0);
        stamp.Text = word;
        stamp.Style = new() { Size = 17, Color = ink };
        ring.Look = new() { Top = new(1, 1, 1, 0.82f), BorderWidth = 3, Border = ink, BorderBottom = ink };
    }
}
