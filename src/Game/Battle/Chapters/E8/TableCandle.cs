/*
 * Puts a candle on the table as one object that blocks the way and gives light.
 */
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E8;

/// <summary>A thick candle on a brass plate. It lights the cloth around it.</summary>
[Resource("Props/TableCandle")]
sealed class TableCandle : Template
{
    public static readonly Color Light = Color.Hex(0xFFC070);

    /// <summary>
    /// The light is a child of its own because GoodNight switches off whatever carries a
    /// Flickering: flame and glow go out, wax and obstacle stay.
    /// </summary>
    protected override SceneObject Build(string name) => new(name)
    {
        new Obstacle { Size = new(1.1f, 1.2f, 1.1f) },
        Model.Of<TableCandleModel>().Stand(),
        new("light", at: TableCandleModel.Flame)
        {
            new PointLight { Color = Light, Strength = 2.2f, Radius = 8 },
            new Glow { Color = Light * 0.5f, Radius = 1.1f },
            new Flickering(),
            Model.Of<CandleFlameModel>().Stand(),
        },
    };
}
