using Game.Net;

namespace Game.DevTools.Gallery;

/// <summary>The garage at the moment when a tank reaches its next level: "Gallery/Crane".</summary>
[Resource("Gallery/Crane")]
sealed class CraneGallery : Template
{
    protected override SceneObject Build(string name)
    {
        var garage = Template.Draft("Gallery/Home/UpgradeView");
        Tell("""{"1":{"tank_level":1,"health":10,"armor":10,"damage":10,"inner_defence":10}}""");
        garage.Name = name;
        garage.Add(new News());
        return garage;
    }

    static void Tell(string tanks) => PlayerData.Singleton.ReceiveChangeJdata(new() { [S.tank] = JsonValue.Parse(tanks) });

    sealed class News : Component
    {
        /// <summary>Seconds until the game server says it.</summary>
        const float Delay = 1.5f;

        protected override void OnStart() => After(Delay, static () => Tell("""{"1":{"tank_level":2}}"""));
    }
}
