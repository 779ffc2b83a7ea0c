using System.Reflection.Emit;

namespace Engine.Platform;

/// <summary>Reads the instructions of compiled methods.</summary>
internal static class Instructions
{
    private const int TwoBytes = 0xFE;

    private static readonly Dictionary<int, OpCode> s_opCodes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(opCode => (int)(ushort)opCode.Value);

    /// <summary>Returns each instruction with the position and length of its operand.</summary>
    public static IEnumerable<(OpCode OpCode, int At, int Length)> Read(byte[] code)
    {
        for (int at = 0; at < code.Length;)
        {
            int value = code[at++];
            if (value == TwoBytes)
                value = (TwoBytes << 8) | code[at++];
            OpCode opCode = s_opCodes[value];
            int length = LengthOf(opCode.OperandType, code, at);
            yield return (opCode, at, length);
            at += length;
        }
    }

    private static int LengthOf(OperandType type, byte[] code, int at) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => sizeof(int) * (1 + BitConverter.ToInt32(code, at)),
        _ => 4,
    };
}
