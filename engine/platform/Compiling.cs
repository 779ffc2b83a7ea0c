using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine.Platform;

/// <summary>Compiles methods in advance. Otherwise the first shot of a run would compile hundreds, which is a visible delay.</summary>
public static class Compiling
{
    private const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Compiles all non-generic methods of the engine and the game. Does not run them, so any thread may call this.</summary>
    public static void Ahead(Assembly game)
    {
        foreach (Type type in typeof(Compiling).Assembly.GetTypes().Concat(game.GetTypes()).Where(type => !type.ContainsGenericParameters))
        {
            foreach (MethodBase method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All)))
            {
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
            }
        }
    }
}
