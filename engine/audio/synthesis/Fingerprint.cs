using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;
using System.Security.Cryptography;
using System.Text;

namespace Engine.Audio.Synthesis;

/// <summary>
/// A short name for what a function does. It changes with the function's code, with any code of ours that it calls, and with the
/// values that it holds; and with nothing else. So what has been made once is made again only when something new would come out.
/// </summary>
/// <remarks>It reads the compiled code. Names that the compiler has made up are left out: they change when a neighbour does.</remarks>
public sealed class Fingerprint
{
    private static readonly Dictionary<short, OpCode> s_opCodes = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!).ToDictionary(code => code.Value);

    private readonly StringBuilder _text = new();
    private readonly Dictionary<object, int> _seen = [];
    private readonly Queue<MethodBase> _waiting = [];

    private Fingerprint() { }

    public static string Of(Delegate function)
    {
        var print = new Fingerprint();
        print.AddValue(function);
        while (print._waiting.TryDequeue(out MethodBase? method))
            print.AddCode(method);
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(print._text.ToString())).AsSpan(0, 8));
    }

    private void AddValue(object? value)
    {
        switch (value)
        {
            case null:
                Add("null");
                break;
            case string or Enum:
                Add(value.ToString()!);
                break;
            case IFormattable number when value.GetType().IsPrimitive:
                Add(number.ToString(null, CultureInfo.InvariantCulture));
                break;
            case Delegate function:
                AddMethod(function.Method);
                AddValue(function.Target);
                break;
            case IEnumerable list:
                foreach (object? item in list)
                    AddValue(item);
                break;
            default:
                AddFields(value);
                break;
        }
    }

    private void AddFields(object value)
    {
        if (!IsFirst(value))
            return;
        for (Type? type = value.GetType(); type is not null && IsOurs(type); type = type.BaseType)
        {
            foreach (FieldInfo field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                AddValue(field.GetValue(value));
        }
    }

    private void AddCode(MethodBase method)
    {
        byte[] code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        Type[]? typeArguments = method.DeclaringType?.GetGenericArguments();
        Type[]? methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (int at = 0; at < code.Length;)
        {
            short value = code[at++];
            if (value == 0xFE)
                value = (short)(0xFE00 | code[at++]);
            OpCode opCode = s_opCodes[value];
            Add(opCode.Name!);
            int token = opCode.OperandType is OperandType.InlineNone || at + 4 > code.Length ? 0 : BitConverter.ToInt32(code, at);
            int length = LengthOf(opCode.OperandType, token);
            switch (opCode.OperandType)
            {
                case OperandType.InlineString:
                    Add(method.Module.ResolveString(token));
                    break;
                case OperandType.InlineMethod or OperandType.InlineField or OperandType.InlineType or OperandType.InlineTok:
                    AddMember(method.Module.ResolveMember(token, typeArguments, methodArguments)!);
                    break;
                case OperandType.InlineSig:
                    break;
                default:
                    _text.Append(Convert.ToHexString(code, at, length));
                    break;
            }
            at += length;
        }
    }

    private void AddMember(MemberInfo member)
    {
        switch (member)
        {
            case MethodBase method:
                AddMethod(method);
                break;
            case FieldInfo field:
                AddName(field);
                AddType(field.FieldType);
                if (field.IsStatic && IsOurs(field.DeclaringType!) && field.DeclaringType!.TypeInitializer is { } initializer)
                    AddMethod(initializer);         // what is in it was put there by this
                break;
            case Type type:
                AddType(type);
                break;
        }
    }

    private void AddMethod(MethodBase method)
    {
        Type? type = method.DeclaringType;
        if (type is null || !IsOurs(type))
        {
            Add($"{type} {method}");
            return;
        }
        if (!IsFirst(method))
            return;
        _waiting.Enqueue(method);
        // A method with "yield" only makes an object; what it does stands in a method of that.
        if (method.IsConstructor && type.IsAssignableTo(typeof(IEnumerator)))
            AddMethod(type.GetMethod(nameof(IEnumerator.MoveNext), BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public)!);
    }

    private void AddType(Type type)
    {
        AddName(type);
        foreach (Type argument in type.GetGenericArguments())
            AddType(argument);
    }

    private void AddName(MemberInfo member)
    {
        if (!member.Name.Contains('<') || member.Name.EndsWith("k__BackingField", StringComparison.Ordinal))
            Add(member.Name);
    }

    private void Add(string text) => _text.Append(text).Append(';');

    /// <summary>Says which one it is when it comes again, instead of going through it once more.</summary>
    private bool IsFirst(object thing)
    {
        bool isFirst = _seen.TryAdd(thing, _seen.Count);
        Add($"#{_seen[thing]}");
        return isFirst;
    }

    private static bool IsOurs(Type type) => !type.Assembly.GetName().Name!.StartsWith("System.", StringComparison.Ordinal);

    private static int LengthOf(OperandType type, int token) => type switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * token,
        _ => 4,
    };
}
