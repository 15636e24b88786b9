namespace Tests.Net;

[Resource("Tests/Light")]
sealed class LightTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new TestTank() };
}

[Resource("Tests/Heavy")]
sealed class HeavyTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new NetObject(), new("body") { new HeavyTestTank() } };
}

/// <summary>A scene with two networked objects, one of them in the middle of the tree.</summary>
[Resource("Tests/NetScene")]
sealed class NetSceneTemplate : Template
{
    protected override SceneObject Build(string name) => new(name)
    {
        new("bunker") { new NetObject(), new TestTank() },
        new("yard") { new("tower") { new NetObject(), new TestTank() } },
    };
}

[Resource("Tests/OtherScene")]
sealed class OtherSceneTemplate : Template
{
    protected override SceneObject Build(string name) => new(name) { new("hut") { new NetObject(), new TestTank() } };
}
