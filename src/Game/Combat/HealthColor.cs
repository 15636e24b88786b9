using Game.Battlefield.Scenery;
using Game.Combat.Damages;

namespace Game.Combat;

/// <summary>
/// How a tank is seen: it blackens with each hit, pulses while nothing can hurt it, vanishes in bushes, and wears the paint that its player has chosen.
/// It lies on the tank itself, and on models that are only looked at.
/// </summary>
public sealed partial class HealthColor : BaseBehaviour, IStaysOnModel
{
    /// <summary>What is left of the light on a wreck.</summary>
    const float Burnt = 0.1f;

    readonly List<ModelView> meshRenders = [], targetColorMats = [];
    BaseTankBody? tankBody;
    float checkInBushTime;
    bool invincibleState, meshFilterInited;

    /// <summary>It hides in a bush now, or it does not any more.</summary>
    public event Action<bool>? onGetInBush;

    /// <summary>Parts that are neither coloured nor hidden.</summary>
    public ModelView[] ignoreMeshRenderers { get; set; } = [];

    /// <summary>Parts that are, although they are switched off at first or lie elsewhere.</summary>
    public ModelView[] addedMeshRenderers { get; init; } = [];

    /// <summary>Whether it stands in a bush.</summary>
    public bool inBushState
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            ShowParts();
            onGetInBush.Tell(value);
        }
    }

    bool IsWreck => tankBody is { HPPercent: <= 0 };

    /// <summary>Takes over parts that the tank was given later.</summary>
    public void AddMeshRenderers(ModelView[] mrs)
    {
        foreach (var part in mrs)
        {
            var rule = part.Object.Find<HealthColor_Ignore>();
            if (rule is not { hideInBush: false } && !meshRenders.Contains(part))
                meshRenders.Add(part);
            if (rule is not { changeColor: false } && !targetColorMats.Contains(part))
                targetColorMats.Add(part);
        }
        if (inBushState)
            ShowParts();
        Dress(mrs);
    }

    /// <summary>Bushes do not hide these parts any more.</summary>
    public void RemoveRenderers(ModelView[] mrs) => meshRenders.RemoveAll(mrs.Contains);

    /// <summary>Colours all parts that hide in bushes.</summary>
    public void InitMat() => AddMeshRenderers([.. meshRenders]);

    public void SetMatColor(Color c)
    {
        for (var i = 0; i < targetColorMats.Count; i++)
            targetColorMats[i].Color = c;
    }

    public override void MUpdate()
    {
        if (!meshFilterInited)
            return;
        if (invincibleState)
            SetMatColor(Color.White * (0.3f * (float)Math.Sin(Math.Tau * Time.Now) + 0.7f));
        if ((checkInBushTime += Time.RealDelta) <= Config.checkInBushInterval)
            return;
        checkInBushTime = 0;
        inBushState = BushReginController.CheckInBush(Object.Position);
    }

    protected override void OnEnable()
    {
        if (!Config.activateFX)
            IsEnabled = false;
        else if (meshFilterInited)
            LoadPaint(GetPaintID());
        else
            Run(Init());
    }

    protected override void OnDestroy()
    {
        if (tankBody == null)
            return;
        tankBody.onGotDamageInfo -= ShowDamage;
        tankBody.onInvincibleStateChanged -= ShowInvincible;
    }

    /// <summary>What else belongs to the tank puts itself in order first.</summary>
    IEnumerator<Wait> Init()
    {
        yield return Wait.EndOfFrame;
        meshRenders.AddRange(Object.FindAllBelow<ModelView>().Where(part => part.IsEnabled).Union(addedMeshRenderers).Except(ignoreMeshRenderers)
            .Where(part => part.Object.Find<HealthColor_Ignore>() is not { hideInBush: false }));
        InitMat();
        Dress(ignoreMeshRenderers);
        meshFilterInited = true;
        if ((tankBody = Object.Find<BaseTankBody>()) != null)
        {
            tankBody.onGotDamageInfo += ShowDamage;
            tankBody.onInvincibleStateChanged += ShowInvincible;
            ShowInvincible(tankBody.invincible);
        }
        if (PaintID == 0) // else somebody has chosen one already
            LoadPaint(GetPaintID());
    }

    void ShowDamage(HPModifyInfo info)
    {
        ForgetDestroyed();
        SetMatColor(Color.White * float.Lerp(Burnt, 1, tankBody!.HPPercent));
        if (IsWreck)
            ShowParts();
    }

    void ShowInvincible(bool v)
    {
        invincibleState = v;
        ForgetDestroyed();
        if (!v)
            SetMatColor(Color.White * float.Lerp(Burnt, 1, tankBody!.HPPercent));
    }

    /// <summary>A wreck hides nowhere.</summary>
    void ShowParts()
    {
        ForgetDestroyed();
        foreach (var part in meshRenders)
            part.IsEnabled = !inBushState || IsWreck;
    }

    /// <summary>Parts get lost in battle.</summary>
    void ForgetDestroyed()
    {
        meshRenders.RemoveAll(static part => part.IsDestroyed);
        targetColorMats.RemoveAll(static part => part.IsDestroyed);
        tankBodyMRs.RemoveAll(static part => part.IsDestroyed);
    }
}
