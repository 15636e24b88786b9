namespace Game.Combat.Paints;

/// <summary>
/// Paints a tank as the player at this device sees it: blue fights on his side, red against him. His own and his enemies show even
/// behind what hides them, where he reads an enemy's name and health anyway. It lies beside the body.
/// </summary>
public sealed class TeamColors : VComponent
{
    public static readonly Color Own = Color.Hex(0x2E7FE0), Enemy = Color.Hex(0xE5482F);

    BaseCampObject camp = null!;
    bool? isEnemy, isShown;
    bool hasNewParts;

    /// <summary>Seconds in which the colour of a new side runs down it from the top; 0 if it changes at once.</summary>
    public float Running { get; set; }

    /// <summary>The tank has got parts that wear other colours.</summary>
    public void Renew() => hasNewParts = true;

    protected override void OnCreate() => camp = Object.Get<BaseCampObject>();

    /// <summary>Sides may change, and the player's tank may come later than the others.</summary>
    protected override void OnUpdate()
    {
        var now = camp.IsAgainstPlayer ?? isEnemy ?? camp.teamID == 2;
        var shown = (now || camp == BaseCampObject.localCampObject) && camp is not BaseLifeObject { hp: <= 0 }; // a wreck sinks, and would shine through the ground
        if (now == isEnemy && shown == isShown && !hasNewParts)
            return;
        var runs = now != isEnemy && Running > 0 && Screen.IsWatched;
        (isEnemy, isShown, hasNewParts) = (now, shown, false);
        if (runs)
            Run(RunDown(now ? Enemy : Own));
        else
            Paint();
    }

    void Paint()
    {
        var color = isEnemy == true ? Enemy : Own;
        foreach (var view in Object.FindAllBelow<ModelView>(inactive: true))
            (view.TeamColor, view.HiddenColor) = (color, isShown == true ? color : null);
    }

    IEnumerator<Wait> RunDown(Color color)
    {
        const float Highest = 2.6f;
        var dry = Object.FindAllBelow<ModelView>().Select(static view => view.Material).Where(static material => material != Material.Plain).Distinct()
            .Select(static material => (Material: material, material.Coat)).ToArray();
        try
        {
            for (var age = 0f; age < Running; age += Time.Delta)
            {
                var wet = new Coat(color, Pattern.Running, Object.Position.Y + Highest * (1 - age / Running));
                foreach (var (material, _) in dry)
                    material.Coat = wet;
                yield return Wait.Frame;
            }
        }
        finally
        {
            foreach (var (material, coat) in dry)
                material.Coat = coat;
            Paint();
        }
    }
}
