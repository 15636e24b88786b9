namespace Game.Battle.Modes;

/// <summary>Lies on the parent of a team's places to start from: on one with an A in its name for the first team, on another one for the second.</summary>
public sealed class TeamStartPosition : VComponent
{
    public static SceneObject[] teamAPoses => PlacesOfA.Where(static place => !place.IsDestroyed).ToArray();
    public static SceneObject[] teamBPoses => PlacesOfB.Where(static place => !place.IsDestroyed).ToArray();

    [field: ThreadStatic] static SceneObject[] PlacesOfA { get => field ?? []; set; }
    [field: ThreadStatic] static SceneObject[] PlacesOfB { get => field ?? []; set; }

    /// <summary>For a map whose places are known only when somebody has brought it.</summary>
    public static void Set(SceneObject[] teamA, SceneObject[] teamB) => (PlacesOfA, PlacesOfB) = (teamA, teamB);

    protected override void OnCreate()
    {
        if (Object.Name.Contains('A'))
            PlacesOfA = [.. Object.Children];
        else
            PlacesOfB = [.. Object.Children];
    }
}
