/*
 * Packs four fractions into four bytes that lie side by side.
 */
using System.Runtime.InteropServices;

namespace Engine.Modelling;

/// <summary>Four values from 0 to 1, a byte each.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Bytes4(byte X, byte Y, byte Z, byte W)
{
    public Bytes4(float x, float y, float z, float w) : this(Pack(x), Pack(y), Pack(z), Pack(w)) { }

    /// <summary>
    /// Adding 0.5 rounds to the nearest: 0.5 gives 128, 1.2 gives 255.
    /// </summary>
    static byte Pack(float value) => (byte)Math.Clamp(value * 255 + 0.5f, 0, 255);
}
