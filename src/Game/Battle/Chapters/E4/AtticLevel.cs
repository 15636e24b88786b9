using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>A level of this chapter. Who hides under a pillow sees his own eyes look out.</summary>
public abstract class AtticLevel : LevelScene
{
    protected override Daylight Sky => Weather.Night();
    protected override float Strength => 1.13f;

    protected override void Furnish(SceneObject scene)
    {
        scene.Add(new SceneObject("cloths") { new UnderCloth() });
        scene.Add(new SceneObject("own lamp") { new OwnLamp() });
        base.Furnish(scene);
    }
}
