import Tavello
import Tavello.Account

/// Registers somebody who already uses the program, who then goes on as an instructor.
InstructorRegistrationWizard {
    onFinished: {
        RoleContext.beginAs(Role.Instructor);
        Navigator.pop();
    }
}
