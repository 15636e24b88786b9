using Game.Presentation.Audio;

namespace Game.Battle.Chapters.E3;

/// <summary>A level on the kitchen floor: the fridge hums there.</summary>
public abstract class KitchenLevel : LevelScene
{
    protected override float Strength => 1.1f;

    protected override void Furnish(SceneObject scene)
    {
        base.Furnish(scene);
        scene.Add(new SceneObject("fridge", at: KitchenModel.FridgeOn(Ground)) { new SoundSource { Sound = BattlefieldSounds.Fridge, PlaysAtOnce = true } });
    }
}
