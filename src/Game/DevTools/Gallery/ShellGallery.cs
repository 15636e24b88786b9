/*
 * Sets the shells of three weapon types on a stepped stand, eight to a row, each with its name on
 * a sign. Build gets the places from StepsModel and fits the camera and the haze to its width.
 * Each shell's model is made only in the OnStart of its Exhibit.
 */
using Game.Combat.Projectiles;
using Game.DevTools.Gallery.Exhibits;

namespace Game.DevTools.Gallery;

/// <summary>All shells of guns in rows, large enough to see what each has for a face.</summary>
[Resource("Gallery/Shells")]
sealed class ShellGallery : Template
{
    const int Columns = 8;
    const float Scale = 4;

    static readonly ExplosionObjectType[] Shells = [.. new[] { WeaponType.TankShellType, WeaponType.ArtilleryShellType, WeaponType.HeavyShellType }
        .SelectMany(NetTankShellManager.GetExploTypesByWeaponType)];

    protected override SceneObject Build(string name)
    {
        // Rounds up, so a last row that is not full still counts: 17 shells give 24 / 8 = 3 rows,
        // and 16 give 2.
        var steps = new StepsModel((Shells.Length + Columns - 1) / Columns, Columns);
        // Halfway between the first and the last place. The camera looks at this point, since 0.58
        // and 0.81 are about the sine and cosine of its tilt of 36 degrees. Change them together.
        var middle = (steps.Place(0, 0) + steps.Place(steps.Rows - 1, Columns - 1)) / 2;
        var away = steps.Width * 2;
        return new(name)
        {
            new("camera", at: middle + new Vector3(0, 0.58f, -0.81f) * away, turn: new(36, 0, 0)) { new Camera { FieldOfView = 18 } },
            new("light") { new Daylight { HazeStart = away } },
            steps.Stand(),
            Shells.Select((shell, i) => new SceneObject("place", at: steps.Place(i / Columns, i % Columns))
            {
                new("stand", at: new(0, 1.1f, 0), turn: new(-35, 125, 0), scale: new(Scale)) { new Exhibit { Shell = shell } },
                StepsModel.Sign(shell.ToString()),
            }),
        };
    }

    sealed class Exhibit : Component
    {
        public ExplosionObjectType Shell { get; init; }

        /// <summary>
        /// If there is no model for a shell, its stand stays empty and the sign still tells which
        /// it is.
        /// </summary>
        protected override void OnStart() => VTool_Tank.InstantiateShellModel(Shell)?.SetParent(Object, keepPlace: false);
    }
}
