using Game.Account;
using Game.Account.Diagnostics;
using Game.Data.Tasks;
using Game.Garage.Play;
using Game.Net.Upkeep;
using Game.Presentation;
using Game.Presentation.Audio;
using Game.Presentation.Effects;
using Game.Presentation.Expert;

namespace Game;

/// <summary>What the program has as long as it runs, whatever scene is shown.</summary>
[Resource("System/Module")]
sealed class Module : Template
{
    /// <summary>Above all that scenes and dialogs show.</summary>
    const int OnTop = 1000;

    static readonly BoxLook Black = new() { Top = Color.Black };

    protected override SceneObject Build(string name) => new(name)
    {
        new ModuleRoot(),
        new AppController(),
        new TimeSpeedController(),
        new QualityController(),
        new ClientResourcesLoader(),
        new TaskController(),
        new DailyRefreshController(),
        new ExpertModeController(),
        new("diagnostics", active: AppController.Type == ApplicationType.Client) // a battle has no player of its own, and goes on for the others
        {
            new ExceptionCollectorController(),
            DebugLogger.Build(),
        },
        new("sounds") { new BGMusicController(), new AudioController() },
        new("effects") { new FXPoolController() },
        new UiObject("black image")
        {
            new Canvas { Order = OnTop },
            new("curtain", out var curtain, Anchor.Fill)
            {
                new Box(Black) { IsSolid = true }, new UiGroup(), new VCanvasGroup { duration = 0.2f }, Clockwork.Wheels(below: SceneLoadPercentText.Build(new(0, -78))), TurnBackKey.Build(),
            },
            MatchSearch.Build(),
            new BlackImageController { tTarget = curtain, StartsHidden = true },
        },
    };
}
