/*
 * Lays the models of ballistic missiles, guided missiles and lasers in three rows under one
 * camera, one row for each family.
 */
namespace Game.DevTools.Gallery;

/// <summary>All missiles and lasers side by side, as on a shelf.</summary>
[Resource("Gallery/Missiles")]
sealed class MissileGallery : Template
{
    protected override SceneObject Build(string name)
    {
        var scene = new SceneObject(name) { new("camera", at: new(0, 7, -2), turn: new(74, 0, 0)) { new Camera { FieldOfView = 40 } } };
        WeaponType[] families = [WeaponType.BallisticMissileType, WeaponType.GuidedMissileType, WeaponType.LaserType];
        string[][] rows = [.. families.Select(family => ResourcePath.GetWeaponTypePathes(family).ToArray())];
        for (var row = 0; row < rows.Length; row++)
            for (var i = 0; i < rows[row].Length; i++)
            {
                // Only the object with the ModelView moves into the scene. A draft without one
                // throws here.
                var model = Draft(rows[row][i]).FindBelow<ModelView>()!.Object;
                model.SetParent(scene, keepPlace: false);
                // Centres each row on x = 0: five models stand from -1.5 to 1.5. The rows lie at z
                // = 1.9, 0.2 and -1.5.
                model.LocalPosition = new((i - (rows[row].Length - 1) / 2f) * 0.75f, 0, 1.9f - row * 1.7f);
            }
        return scene;
    }
}
