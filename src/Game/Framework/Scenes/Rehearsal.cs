namespace Game.Framework.Scenes;

/// <summary>Builds a scene unseen, beside the game: when the player comes to it, its models are there and its code is compiled.</summary>
public static class Rehearsal
{
    public static void Begin(string path)
    {
        var (content, quality) = (Application.Current.Content, Screen.Quality);
        Task.Factory.StartNew(Play, TaskCreationOptions.LongRunning); // a thread of its own; what fails here will fail again where it is heard

        void Play()
        {
            using var stage = new Application([.. content]) { IsQuiet = true };
            Screen.Quality = quality;
            Bakery.Prepare(Template.Draft(path));
        }
    }
}
