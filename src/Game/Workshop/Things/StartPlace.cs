/*
 * Builds the start places of both teams from one template, registered under six names. The name
 * alone decides the team, and from it follow the turn, the mat's colour and the team number in
 * SideColor.
 */
using Game.Combat.Paints;
using Game.Devices;

namespace Game.Workshop.Things;

/// <summary>Where a tank of a team begins. The second team looks the other way.</summary>
[Resource("Construct/" + CMapCommon.POS_A1), Resource("Construct/" + CMapCommon.POS_A2), Resource("Construct/" + CMapCommon.POS_A3)]
[Resource("Construct/" + CMapCommon.POS_B1), Resource("Construct/" + CMapCommon.POS_B2), Resource("Construct/" + CMapCommon.POS_B3)]
sealed class StartPlace : Template
{
    protected override SceneObject Build(string name)
    {
        var isSecond = name is CMapCommon.POS_B1 or CMapCommon.POS_B2 or CMapCommon.POS_B3;
        // The turn is on the root, so the mat and its arrow turn with it.
        return new(name, turn: new(0, isSecond ? 180 : 0, 0))
        {
            Model.Of<StartMatModel>().Stand(isSecond ? TeamColors.Enemy : TeamColors.Own),
            new SideColor { Team = isSecond ? 2 : 1 },
            new ConstructObject { isUnique = true },
        };
    }

    /// <summary>A round of felt with an arrow.</summary>
    sealed class StartMatModel : Model
    {
        const float Radius = 1.15f, Thickness = 0.03f;

        protected override void Draw(Pen pen)
        {
            pen.In(new Paint(0xFFFFFF, 0, team: 0.8f)).Lathe(36, (Radius, 0), (Radius, Thickness), (0, Thickness));
            var arrow = pen.In(new Paint(0xFFF6E0, 0));
            // Each arm reaches about 0.34 sideways from its centre at 0.29, so the two overlap at
            // the middle and close the tip.
            foreach (var side in new[] { -1, 1 })
                arrow.At(new(side * 0.29f, Thickness + 0.01f, 0.15f), turn: new(0, side * 45, 0)).Box(0, 0, 0, 0.95f, 0.03f, 0.22f, 0.01f);
        }
    }
}
