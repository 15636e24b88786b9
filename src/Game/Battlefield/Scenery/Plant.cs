namespace Game.Battlefield.Scenery;

enum PlantKind : byte { Tree, Pine, Bush, Boulder, Thicket }

/// <summary>Something that grows or lies on a map.</summary>
/// <param name="Size">1 is usual.</param>
/// <param name="Seed">Each number gives another shape.</param>
readonly record struct Plant(PlantKind Kind, Vector3 Place, float Size, int Seed);
