using Game.Battlefield.Scenery;

namespace Game.Workshop.Things;

/// <summary>Something that grows, as on drawn battlefields. There are a few of each kind, and all maps share them.</summary>
sealed class PlantModel(Plant plant) : Model
{
    const int Variants = 4;

    public static readonly IReadOnlyList<PlantModel> Trees = Grow(PlantKind.Tree), Thickets = Grow(PlantKind.Thicket);

    protected override Baking Baking => Baking.Scenery;

    protected override void Draw(Pen pen) => pen.Grow(plant, Theme.Summer);

    static PlantModel[] Grow(PlantKind kind) => [.. from i in Enumerable.Range(0, Variants) select new PlantModel(new(kind, default, 1, Seed: 7 * i + 3))];
}
