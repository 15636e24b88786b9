/*
 * Throws random orders at a view and at the change of scenes, then states one last wish and checks
 * that it alone decides. Every seed is a test of its own and the message names the round, so a
 * failure can be repeated. Nothing is reset between rounds: each begins with what the one before
 * has left. Some of the orders just let 1 to 29 frames pass, so that the others also meet
 * movements that are halfway done.
 */
namespace Tests.Framework;

/// <summary>Whatever was asked of the screen before, in whatever order, it obeys the last wish.</summary>
public class ScreenChaosTests
{
    static readonly string[] Scenes = ["Start", "Home", "Game_OL_3", "ConstructGameScene"];

    [GameTest]
    public void A_view_opens_and_closes_in_the_end([Range(1, 20)] int seed)
    {
        var random = new Random(seed);
        Place(new("screen", out var screen)
        {
            new("panel")
            {
                // The view, its parts and the inner view move with different delays and lengths,
                // so they don't come to rest together.
                new BaseView { StartsHidden = random.Next(2) == 0, resetOnPlay = random.Next(4) == 0 }.As(out var view),
                new VScale { delay = 0.1f },
                new("part", out var part) { new VScale { duration = 0.4f }, new("icon") { new VPosition { duration = 0.5f } } },
                new("inner") { new BaseView { StartsHidden = random.Next(2) == 0 }.As(out var inner), new VScale() },
            },
        });
        for (var round = 0; round < 30; round++)
        {
            for (var i = 0; i < 12; i++)
                switch (random.Next(10))
                {
                    case < 3: view.PresentView(random.Next(2) == 0); break;
                    case 3: view.PresentViewImmediatly(random.Next(2) == 0); break;
                    case 4: inner.PresentView(random.Next(2) == 0); break;
                    case 5: screen.SetActive(!screen.IsSwitchedOn); break;
                    case 6: part.SetActive(!part.IsSwitchedOn); break;
                    default: Frames(random.Next(1, 30)); break;
                }
            // The random orders may have left the screen off, and then the view could not be
            // active. The part is left as it is, so the view must come to rest even if a moving
            // piece of it is switched off.
            screen.SetActive(true);
            // Even rounds end with an open view, odd ones with a closed one.
            var isOpen = round % 2 == 0;
            view.PresentView(isOpen);
            Frames(80);
            Assert.That((view.Object.IsActive, view.viewState), Is.EqualTo((isOpen, ViewState.Idle)), $"round {round}");
        }
    }

    [GameTest]
    public void The_scene_asked_for_last_is_seen([Range(1, 10)] int seed)
    {
        var random = new Random(seed);
        Scene.Load("Tests/Scenes/Start");
        Frames();
        for (var round = 0; round < 20; round++)
        {
            for (var i = 0; i < 10; i++)
                switch (random.Next(9))
                {
                    case < 3: BaseSceneController.GoToScene($"Tests/Scenes/{random.GetItems(Scenes, 1)[0]}"); break;
                    case 3: BlackImageController.instance!.ShowBlackImage(random.Next(2) == 0, null); break;
                    case 4: BaseSceneController.TriggerSceneAdditionContentFinished(); break;
                    // Loads at once, past the curtain, while a change through GoToScene may still
                    // be under way.
                    case 5: Scene.Load($"Tests/Scenes/{random.GetItems(Scenes, 1)[0]}"); break;
                    case 6: BaseSceneController.TurnBack(); break;
                    default: Frames(random.Next(1, 30)); break;
                }
            // Next(3) gives 0 to 2 and leaves out ConstructGameScene, which would stay dark until
            // its further content is reported finished.
            var wanted = Scenes[random.Next(3)];
            BaseSceneController.GoToScene($"Tests/Scenes/{wanted}");
            Frames(100);
            Assert.That((Scene.Active.Name, BlackImageController.IsDark), Is.EqualTo((wanted, false)), $"round {round}");
        }
    }
}
