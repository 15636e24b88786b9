/*
 * Checks that NextScene has the models of the scene at its path drawn ahead without bringing in
 * that scene. Statue completes Drawn when it is drawn, which must not happen before the curtain
 * has risen over the present scene.
 */
namespace Tests.Framework;

public class NextSceneTests
{
    sealed class Statue : Model
    {
        public static readonly Statue Only = new();
        /// <summary>
        /// Static, so it completes once for the whole run. TrySetResult puts up with further
        /// drawings.
        /// </summary>
        public static readonly TaskCompletionSource Drawn = new();

        protected override void Draw(Pen pen)
        {
            pen.Box(0, 1, 0, 2, 2, 2, 0);
            Drawn.TrySetResult();
        }
    }

    [Resource("Tests/Park")]
    sealed class Park : Template
    {
        protected override SceneObject Build(string name) => new(name) { new ModelView { Shape = Statue.Only.Pieces[0] } };
    }

    [GameTest]
    public void Its_models_are_made_as_soon_as_the_player_sees_this_one()
    {
        Screen.Size = new(1280, 720);
        Scene.Load("Tests/Scenes/Start");
        Frames(2);
        Scene.Active.Add(new("next") { new NextScene { Path = "Tests/Park" } });
        Frames(2);
        Assert.That(Statue.Drawn.Task.IsCompleted, Is.False, "the curtain is still down");
        Frames(30);
        Assert.That(Statue.Drawn.Task.Wait(TimeSpan.FromMinutes(2)));
        // The models are drawn, but the park itself must not stand yet.
        Assert.That(Scene.FindAll<ModelView>(), Is.Empty);
    }
}
