using Engine.Desktop;
using Game.Battle.Proving;

namespace Clatterfield;

/// <summary>Takes a picture of a scene at any moment, without anybody clicking there.</summary>
static class Look
{
    public static void Take(string scene, string picture, string[] options)
    {
        var (seconds, width, height) = (1f, 1280, 720);
        for (var i = 0; i + 1 < options.Length; i += 2)
            switch (options[i])
            {
                case "--after" when float.TryParse(options[i + 1], out var after):
                    seconds = after;
                    break;
                case "--size" when options[i + 1].Split('x') is [var wide, var high] && int.TryParse(wide, out width) && int.TryParse(high, out height):
                    break;
                default:
                    throw new ArgumentException($"\"{options[i]} {options[i + 1]}\" is no option of look.");
            }
        using var application = new Application(typeof(ProvingGround).Assembly);
        using var window = new Window(application, "Clatterfield", width, height);
        Commands.Begin(scene);
        application.Frame();
        for (var time = 0f; time < seconds; time += Time.Step)
            application.Frame();
        window.SavePicture(picture); // asks for all triangles that are to be seen
        while (!Bakery.IsIdle)
            Thread.Sleep(20);
        window.SavePicture(picture);
    }
}
