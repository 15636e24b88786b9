namespace Game.Battle.Chapters.E4;

/// <summary>What lies in the dark is seen only while the lamp of a guard falls on it, and when it is light.</summary>
sealed class InTheDark : VComponent
{
    /// <summary>Seconds for which one sees it after that.</summary>
    const float Afterglow = 0.5f;

    double litAt = double.MinValue;
    SceneObject look = null!;

    protected override void OnStart() => look = Object.Get<Levels.CubeBonus>().meshObject;

    protected override void OnUpdate()
    {
        if (Levels.CubeBonus.gotCubeBonus)
            return;
        if (Scene.Find<FootSwitch>() is { IsOn: true } || Scene.FindAll<GuardLamp>().Any(lamp => lamp.Shines(Object.Position)))
            litAt = Time.Now;
        look.SetActive(Time.Now - litAt < Afterglow);
    }
}
