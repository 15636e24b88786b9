using Game.Battle.Screens;

namespace Game.Battle.Lessons;

/// <summary>What lessons say lies here. It goes with the view of the battle: behind a menu, or behind the offer to come back, nobody needs it.</summary>
sealed class LessonScreen : UiComponent
{
    public required UiGroup Group { get; init; }

    public static UiObject Build(string name, params UiObject[] parts) => new(name)
    {
        new Canvas(),
        new UiGroup().As(out var group),
        new LessonScreen { Group = group },
        new Praise(),
        parts,
    };

    protected override void OnUpdate()
    {
        if (GameViewController.instance is { } battle)
            Group.Alpha = battle.Object.Get<UiGroup>().Alpha;
    }
}
