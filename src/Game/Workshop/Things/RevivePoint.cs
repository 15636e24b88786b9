using Game.Devices.Detectors;

namespace Game.Workshop.Things;

/// <summary>A plate of a musical box, with a flag that shoots up for whom it will play again.</summary>
[Resource("Construct/3")]
sealed class RevivePoint : Template
{
    /// <summary>Metres: how wide the region is, and how high it reaches.</summary>
    const float Width = 2.8f, Height = 2;

    protected override SceneObject Build(string name)
    {
        var model = Model.Of<MusicPlateModel>().Stand();
        return new(name)
        {
            model,
            new("region", out var region, at: new(0, CMapCommon.RECT_HEIGHT + Height / 2 - 0.3f, 0), scale: new(Width, Height, Width)),
            new SimpleTankEnterDetector { regionBox = region }.As(out var detector),
            new Construct_RevivePoint { HasBlock = true, canRotate = true, enterDetector = detector, mr = model.Part("ring").Get<ModelView>(), Flag = model.Part("flag") },
        };
    }
}
