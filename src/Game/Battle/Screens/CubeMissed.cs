using Game.Battle.Levels;

namespace Game.Battle.Screens;

/// <summary>Shows the player of a won level where the cube is that he has not found: a picture of the place, with a cube in the middle.</summary>
sealed class CubeMissed : VComponent
{
    /// <summary>Seconds for which the camera looks: until all that it sees is made.</summary>
    const float Exposure = 0.5f;

    /// <summary>Metres from the cube to the camera: one sees what stands around it.</summary>
    const float Distance = 17;

    static readonly Vector3 LooksDown = new(48, 0, 0);

    static readonly Vector2 Size = new(284, 178);

    readonly Picture picture = new((int)Size.X * 2, (int)Size.Y * 2);

    public required PictureView View { get; init; }
    public required SceneObject Panel { get; init; }

    /// <summary>How one gets at it, if that is not to be seen.</summary>
    public required SceneObject Trick { get; init; }
    public required Label Words { get; init; }

    public static UiObject Build(Vector2 at)
    {
        var place = new UiObject("cube missed", at: at, size: Size + new Vector2(24, 62))
        {
            new VScale { from = default, delay = StarRow.Duration, duration = 0.35f, animationCurve = Ease.Spring },
            new("panel", out var panel, Anchor.Fill)
            {
                new Panel(Looks.Dialog, 22),
                new("words", Anchor.Top, at: new(0, -12), size: new(Size.X, 28)) { new Label { Key = "LRV_CubeWasHere", Style = TextStyles.Caption, Shrinks = true } },
                new("photo", Anchor.Bottom, at: new(0, 12), size: Size)
                {
                    new Mask(), new Box(Looks.Well, 12), new("picture", Anchor.Fill) { new PictureView().As(out var view) },
                    new("cube", size: new(48)) { new Icon("cube") }, // something may stand before the real one
                    new("trick", out var trick, Anchor.Bottom, size: new(Size.X, 46))
                    {
                        new Box(Looks.Well, 0), new("words", Anchor.Fill, size: new(-14, -4)) { new Label("", TextStyles.Detail) { Wraps = true, Shrinks = true, Align = Anchor.Centre }.As(out var words) },
                    },
                },
            },
        };
        place.Add(new CubeMissed { View = view, Panel = panel, Trick = trick, Words = words });
        return place;
    }

    /// <param name="isMissed">Whether he has gone without it. If there is none to be found any more, this is not there.</param>
    /// <param name="trick">The key of how one gets at it. There may be no words for that.</param>
    public void Show(bool isMissed, string trick)
    {
        var missed = isMissed ? CubeBonus.Missed : null;
        Panel.SetActive(missed != null);
        if (missed is not { } cube)
            return;
        Trick.SetActive(Localization.Exists(trick));
        Words.Key = Localization.Exists(trick) ? trick : null;
        var eye = Scene.Active.Add(new SceneObject("camera", turn: LooksDown) { new Camera { FieldOfView = 34, IsMain = false, Target = picture }.As(out var camera) });
        eye.Position = cube.Object.Position - eye.Forward * Distance;
        View.Picture = picture;
        camera.AfterReal(Exposure, eye.Destroy); // this may not be on the screen yet
    }
}
