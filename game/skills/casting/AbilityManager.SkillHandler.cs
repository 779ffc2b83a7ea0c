partial class AbilityManager
{
    /// <summary>Aims a skill with the first held pointer, and casts it on release.</summary>
    private sealed class SkillHandler(AbilityManager abilities, SkillAim aim) : ITouchHandler
    {
        private int? _pointerId;

        public SkillAim Aim => aim;

        void ITouchHandler.Locked(ITouchSender sender)
        {
            abilities.Joystick?.CatchesPointer = false;
            foreach (TurretSlot slot in TurretSlot.Instances)
                slot.Pressed += GunSlotPressed;
        }

        void ITouchHandler.Release()
        {
            abilities.Joystick?.CatchesPointer = true;
            foreach (TurretSlot slot in TurretSlot.Instances)
                slot.Pressed -= GunSlotPressed;
            aim.Release();
        }

        /// <summary>Shows the marker under the mouse before it is pressed. Ends an aim that has lost its last possible target.</summary>
        void ITouchHandler.Update(ITouchSender sender)
        {
            if (aim.AimsAtSlots && SkillCast.SampleOf(aim.Skill).RefusalReason is not null)
            {
                abilities.EndCastingSkill();
                return;
            }
            if (_pointerId is null && TouchHandlerRouter.IsUnderMouse)
                aim.MoveTo(Game.Current.Pointers.Mouse.Position);
        }

        void ITouchHandler.PointerDown(HandlerArgs args) => Follow(args.eventData);

        void ITouchHandler.Drag(HandlerArgs args) => Follow(args.eventData);

        void ITouchHandler.PointerUp(HandlerArgs args)
        {
            if (args.eventData.Id != _pointerId)
                return;
            _pointerId = null;
            if (PauseStack.IsGamePaused)
            {
                aim.ClearMarker();          // the aim goes on after the pause
                return;
            }
            CastingSkillArgs target = aim.Target;
            if (SkillCastValidation?.Invoke(new SkillCastValidationEventArgs(target, aim.Skill)) == false || !aim.Allows(target.SpotPosition))
                aim.Reject();
            else if (!aim.AimsAtSlots)
                abilities.CastSkill(aim.Skill, target);
        }

        /// <summary>Follows the first pointer, which may already have been held when the skill's key was pressed.</summary>
        private void Follow(PointerEvent pointer)
        {
            if ((_pointerId ??= pointer.Id) == pointer.Id)
                aim.MoveTo(pointer.Position);
        }

        private void GunSlotPressed(TurretSlot slot)
        {
            if (aim.AimsAtSlots && slot.Occupied() && !PauseStack.IsGamePaused)
                abilities.CastSkill(aim.Skill, new CastingSkillArgs { SelectedTurret = slot });
        }
    }
}
