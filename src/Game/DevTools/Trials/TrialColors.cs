/*
 * Names three fixed colours, each made once from a hex number.
 */
namespace Game.DevTools.Trials;

static class TrialColors
{
    public static readonly Color Red = Color.Hex(0xFF3020), Green = Color.Hex(0x30D040), Yellow = Color.Hex(0xFFE020);
}
