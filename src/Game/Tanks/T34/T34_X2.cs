namespace Game.Tanks.T34;

/// <summary>Repairs the tank three times.</summary>
public sealed class T34_X2 : BaseT34Cpnt
{
    const int BASE_ADD_HP = 500;

    /// <summary>The share by which that grows with each level.</summary>
    const float PerLevel = 0.04f;

    /// <summary>Seconds until each repair, and from the last one until the box shuts.</summary>
    public static readonly float[] Repairs = [1, 2.5f, 4];
    const float Rest = 1.3f;

    public override IEnumerator<Wait> Use(ModuleDeed deed, int level)
    {
        var start = Time.Now;
        Folding.Play(true);
        foreach (var time in Repairs)
        {
            yield return Wait.Seconds((float)(start + time - Time.Now));
            if (Network.IsServer)
                myTank?.SerAPI_AddHP((int)((1 + PerLevel * level) * BASE_ADD_HP));
        }
        yield return Wait.Seconds(Rest);
        Folding.Play(false);
    }
}
