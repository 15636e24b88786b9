using Game.Showcase;

namespace Game.Garage.Boxes;

/// <summary>A sign on a crate of parts, with the tank that they are for.</summary>
public sealed class TankComponentBox : VComponent
{
    /// <summary>Metres of a unit.</summary>
    const float Unit = 0.0022f;

    public required PictureView tankIconRenderer { get; init; }

    /// <returns>The sign, for the place on the crate that looks ahead.</returns>
    public static SceneObject Build() => new("sign", turn: new(0, 180, 0), scale: new(Unit))
    {
        new UiObject("canvas", size: new(224, 168))
        {
            new Canvas { IsInScene = true },
            new Box(Looks.Plain, 16) { Color = Color.Hex(0xFFF3DC) },
            new("tank", Anchor.Fill, size: new(-14, -14)) { new PictureView().As(out var picture) },
        },
        new TankComponentBox { tankIconRenderer = picture },
    };

    /// <param name="tankType">The name of a <see cref="TankType"/>.</param>
    public void SetIconByTankType(string tankType)
    {
        if (Enum.TryParse<TankType>(tankType, out var tank) && CommonTool.IsInGame(tank))
            tankIconRenderer.Picture = Photographer.Of(tank);
    }
}
