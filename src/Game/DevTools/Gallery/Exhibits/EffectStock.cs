using Game.Presentation.Effects;

namespace Game.DevTools.Gallery.Exhibits;

/// <summary>Lets a scene fire its weapons: all effects are at hand, and there is a server.</summary>
sealed class EffectStock : Component
{
    protected override void OnCreate()
    {
        foreach (var path in Template.PathsFrom(ResourcePath.FXRoot))
            SourcesLoader.dicFX[path[ResourcePath.FXRoot.Length..]] = Template.Draft(path);
        SourcesLoader.AllFXesLoaded = true;
        Object.Add(new SceneObject("effects") { new FXPoolController() });
        if (Network.Role == Role.Offline)
            Network.StartServer(); // nobody else decides hits
    }
}
