namespace Game.Tanks.T1501;

/// <summary>The head has pecked.</summary>
/// <param name="pos">Where it hangs now.</param>
[Wire]
public partial record struct T1501SnapPayload(Vector3 pos);
